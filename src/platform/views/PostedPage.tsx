import { useState } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import type { PostedPageProps } from './PostedPage.types';

/** The page that answers a posted form, and those it leads to. The form is posted once. */
export function PostedPage({ action, body, onLoad, onAddress }: PostedPageProps) {
  // A source that changes would be posted again. Android takes no headers here and sends this type anyway.
  const [source] = useState(() => ({
    uri: action,
    method: 'POST',
    body,
    ...(Platform.OS === 'ios' && { headers: { 'Content-Type': 'application/x-www-form-urlencoded' } }),
  }));
  const report = ({ url }: { url: string }) => {
    onAddress(url);
    return true;
  };
  return (
    <WebView
      source={source}
      allowsFullscreenVideo
      saveFormDataDisabled
      geolocationEnabled={false}
      onLoad={onLoad}
      onNavigationStateChange={({ url }) => onAddress(url)}
      {...(Platform.OS === 'android' && { onShouldStartLoadWithRequest: report })}
    />
  );
}
