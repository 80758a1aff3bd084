export interface Analytics {
  /** No id: nobody is signed in. */
  setUser(id: string | undefined): void;
  log(event: string, details: Record<string, string>): void;
}

/** Opens the analytics service of the build settings. `import()` keeps its kit out of the start of a build without one. */
export async function openAnalytics(key: string, host: string | undefined): Promise<Analytics> {
  const { PostHog } = await import('posthog-react-native');
  const client = new PostHog(key, {
    host,
    // Each of these would ask the server before it sends anything.
    preloadFeatureFlags: false,
    disableRemoteConfig: true,
    disableSurveys: true,
    captureAppLifecycleEvents: false, // they would name the link that opened the app, which may hold a token
  });
  await client.ready();
  return {
    setUser(id) {
      if (id) client.identify(id);
      else if (client.getDistinctId() !== client.getAnonymousId()) client.reset();
    },
    log: (event, details) => client.capture(event, details),
  };
}
