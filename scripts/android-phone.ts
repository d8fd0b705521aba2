import { getRandomValues } from 'node:crypto';
import { EventEmitter } from 'node:events';
import { setTimeout as wait } from 'node:timers/promises';
import { createContext, runInContext } from 'node:vm';

interface View {
  name: string;
  /** By which the app knows it. */
  handle: object;
  props: { text?: string; accessible?: boolean; accessibilityLabel?: string; newSource?: { uri?: string } };
  children: View[];
}

const LONGEST_WAIT = 10_000;

const timers = { setTimeout, clearTimeout, setInterval, clearInterval };
const encodings = { atob, btoa, TextEncoder, TextDecoder };

/** Node's engine has these, the phone's has not. */
const LACKING = ['Array.prototype.toSorted', 'Array.fromAsync', 'RegExp.escape'];

/** By these the app would take itself for one that runs in a development tool, or has modules of an older kind. */
const ABSENT = ['ExpoGo', 'ExpoUpdates', 'EXDevLauncher', 'NativeUnimoduleProxy', 'NativeModulesProxy'];

/** No arrow function, for the app derives classes from some. */
function doNothing() {}

/** Something native of which only these members matter: all others are functions that do nothing. */
const native = (members: object, onOther: (name: string) => void = doNothing) =>
  new Proxy(members, {
    get(_, name) {
      if (name in members) return Reflect.get(members, name);
      onOther(String(name));
      return doNothing;
    },
  });

const animations = new Proxy({}, { get: () => () => ({}) });

const withProps = (view: View, props: object): View => ({ ...view, props: { ...view.props, ...props } });
const emptied = (view: View): View => ({ ...view, children: [] });
const withInner = (view: View): View[] => [view, ...view.children.flatMap(withInner)];
const textsIn = (views: View[]) => views.flatMap(withInner).flatMap(({ props }) => props.text || []);

/** As much of an Android phone as the app's bundle needs. What it asks the server goes through `request`. */
export function takePhone(request: (url: string, init: RequestInit) => Promise<Response>) {
  let screen: View[] = [];
  const views = () => screen.flatMap(withInner);
  let send: (handle: object, event: string, details: object) => void;

  const phone = {
    /** What the encrypted store holds. */
    stored: new Map<string, string>(),
    /** How many values the secure source has given. */
    randomValues: 0,
    /** The file that another app shows. */
    opened: undefined as Uint8Array | undefined,
    errors: [] as unknown[],
    /** The functions of native modules that the app has asked for, and that do nothing here. */
    idle: new Set<string>(),
    texts: () => textsIn(screen),
    webAddress: () => views().find(({ name }) => name === 'RNCWebView')?.props.newSource?.uri,

    start(bundle: string) {
      const context = createContext({ ...timers, ...encodings, ...platform });
      runInContext(LACKING.map((name) => `delete ${name};`).join(''), context);
      runInContext(bundle, context);
      callable.AppRegistry!().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
    },

    async until<Found>(name: string, look: () => Found | undefined): Promise<Found> {
      for (const end = Date.now() + LONGEST_WAIT; Date.now() < end; await wait(10)) {
        const found = look();
        if (found) return found;
      }
      throw new Error(`${name} did not come`);
    },

    /** Something to touch, by the beginning of what a screen reader says there. */
    find(label: string) {
      const isMeant = (view: View) => (view.props.accessibilityLabel ?? textsIn([view]).join(' ')).startsWith(label);
      return phone.until(`"${label}"`, () => views().find((view) => view.props.accessible && isMeant(view)));
    },
    tap: async (label: string) => send((await phone.find(label)).handle, 'topClick', {}),
    type: async (label: string, text: string) => send((await phone.find(label)).handle, 'topChange', { text }),
  };

  class NativeResponse extends EventEmitter {
    answer!: Response;
    get status() {
      return this.answer.status;
    }
    get _rawHeaders() {
      return [...this.answer.headers];
    }
    async startStreaming() {
      for await (const piece of this.answer.body!) this.emit('didReceiveResponseData', piece);
      this.emit('didComplete');
    }
    arrayBuffer() {
      return this.answer.arrayBuffer();
    }
  }

  class NativeRequest {
    response: NativeResponse;
    constructor(response: NativeResponse) {
      this.response = response;
    }
    async start(url: string, init: { method: string; headers: [string, string][] }, body: BodyInit | null) {
      this.response.answer = await request(url, { ...init, headers: Object.fromEntries(init.headers), body });
    }
    cancel() {}
  }

  const written: NativeFile[] = [];
  class NativeFile {
    uri: string;
    content?: Uint8Array;
    constructor(uri: string) {
      this.uri = uri;
    }
    validatePath() {}
    get size() {
      return this.content?.length;
    }
    /** The only address under which other apps may read it. */
    get contentUri() {
      return this.uri.replace('file:', 'content:');
    }
    writeSync(content: ArrayBuffer) {
      this.content = new Uint8Array(content);
      written.push(this);
    }
    moveSync({ uri }: NativeFile) {
      this.uri = uri;
    }
  }

  const modules: Record<string, object> = {
    DeviceInfo: {
      getConstants: () => ({ Dimensions: { window: { width: 412, height: 915, scale: 2, fontScale: 1 } } }),
    },
    NativeMicrotasksCxx: { queueMicrotask },
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoCrypto: {
      getRandomValues(values: Uint8Array) {
        phone.randomValues += values.length;
        getRandomValues(values);
      },
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => phone.stored.get(key) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) => phone.stored.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => phone.stored.delete(key),
    },
    FileSystem: {
      FileSystemFile: NativeFile,
      FileSystemDirectory: NativeFile,
      cacheDirectory: 'file:///cache',
      documentDirectory: 'file:///documents',
    },
    ExpoIntentLauncher: {
      async startActivity(_action: string, { data }: { data: string }) {
        phone.opened = written.find(({ contentUri }) => contentUri === data)?.content;
      },
    },
  };
  const nativeModuleProxy = new Proxy(modules, {
    get(_, name: string) {
      if (ABSENT.includes(name)) return undefined;
      return native({ getConstants: () => ({}), ...modules[name] }, (member) => phone.idle.add(`${name}.${member}`));
    },
  });

  const callable: Record<string, () => { runApplication: Function }> = {};
  const platform = {
    // Without it the app brings promises of its own, which may call each other for ever.
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$registerCallableModule(name: string, make: () => never) {
      callable[name] = make;
    },
    RN$handleException: (error: unknown) => phone.errors.push(error),
    nativeModuleProxy,
    expo: { modules: nativeModuleProxy },
    __workletsModuleProxy: animations,
    __reanimatedModuleProxy: animations,
    requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(performance.now()), 16),
    nativeRuntimeScheduler: native({
      unstable_now: () => performance.now(),
      unstable_scheduleCallback: (_priority: number, run: () => void) => void setImmediate(run),
    }),
    nativeFabricUIManager: native({
      createNode: (_tag: number, name: string, _root: number, props: object, handle: object) => ({
        name,
        handle,
        props: { ...props },
        children: [],
      }),
      cloneNodeWithNewProps: withProps,
      cloneNodeWithNewChildren: emptied,
      cloneNodeWithNewChildrenAndProps: (view: View, props: object) => emptied(withProps(view, props)),
      appendChild: ({ children }: View, child: View) => children.push(child),
      createChildSet: () => [],
      appendChildToSet: (set: View[], view: View) => set.push(view),
      completeRoot(_root: number, set: View[]) {
        screen = set;
        setImmediate(tellInsets);
      },
      registerEventHandler(handler: typeof send) {
        send = handler;
      },
      // What somebody types is there before the next touch.
      unstable_DiscreteEventPriority: 1,
      unstable_getCurrentEventPriority: () => 1,
    }),
  };

  /** The app shows nothing before it knows which edges of the screen are free. */
  function tellInsets() {
    const insets = { top: 0, right: 0, bottom: 0, left: 0 };
    for (const { name, handle } of views()) {
      if (name === 'RNCSafeAreaProvider') send(handle, 'topInsetsChange', { insets });
    }
  }

  return phone;
}
