export { NotBuiltScreen as WebViewScreen } from './NotBuiltScreen';
