import * as WebBrowser from 'expo-web-browser';
import { done } from '../settle';

/** Shows a page in the browser sheet over the app. On web call it straight from a press, or the popup is blocked. */
export const openInApp = (url: string) => done(() => WebBrowser.openBrowserAsync(url));
