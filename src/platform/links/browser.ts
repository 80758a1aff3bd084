import * as WebBrowser from 'expo-web-browser';
import { done } from '../settle';
import { isPageAddress } from './mayLeave';

/** Shows a page in the browser sheet over the app. */
export const openInApp = async (url: string) => isPageAddress(url) && done(() => WebBrowser.openBrowserAsync(url));
