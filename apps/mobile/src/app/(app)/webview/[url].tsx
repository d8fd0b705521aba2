export { WebviewScreen as default } from '../../../portal/webview-screen.tsx';
