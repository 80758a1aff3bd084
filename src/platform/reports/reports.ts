/** Sends errors to the address of the build settings. `import()` keeps 2 MB out of a build that has none. */
export async function openReports(address: string): Promise<(error: unknown) => void> {
  const reporter = await import('@sentry/react-native');
  reporter.init({
    dsn: address,
    sendDefaultPii: false,
    // By itself it would add the last calls' addresses, and all that a refusal held which nobody caught: personal data.
    maxBreadcrumbs: 0,
    beforeSend: (event) => ({ ...event, extra: undefined }),
  });
  return (error) => void reporter.captureException(error);
}
