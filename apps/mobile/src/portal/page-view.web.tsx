import { useImperativeHandle, useRef } from 'react';
import type { PageViewProps } from './page-view';

const fill = { flex: 1, border: 0 };

/** A frame in the web view's place. The portal has the app's own origin, so that the frame can be asked for its state. */
export function PageView({ address, onChange, onLoadEnd, ref }: PageViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const page = () => frame.current!.contentWindow!;

  useImperativeHandle(ref, () => ({
    goBack: () => page().navigation.back(),
    goForward: () => page().navigation.forward(),
    reload: () => page().location.reload(),
  }));

  function report() {
    // What the browser shows in place of a failed page tells nothing.
    if (frame.current!.contentDocument) {
      const { canGoBack, canGoForward } = page().navigation;
      onChange({ url: page().location.href, title: page().document.title, canGoBack, canGoForward });
    }
    onLoadEnd();
  }

  function begin() {
    report();
    // The steps of an application are one page.
    page().navigation.addEventListener('currententrychange', report);
  }

  return <iframe ref={frame} title="Portal" src={address} allow="camera; microphone" style={fill} onLoad={begin} />;
}
