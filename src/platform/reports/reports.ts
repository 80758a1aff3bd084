/** Sends errors to the address of the build settings. `import()` keeps 2 MB out of a build that has none. */
export async function openReports(address: string): Promise<(error: unknown) => void> {
  const reporter = await import('@sentry/react-native');
  reporter.init({
    dsn: address,
    sendDefaultPii: false,
    // The kit itself would add the addresses of the page and of the last calls, and all that a refusal held which
    // nobody caught: personal data, and in a link a token.
    maxBreadcrumbs: 0,
    beforeSend: (event) => ({ ...event, extra: undefined, request: undefined }),
  });
  return (error) => void reporter.captureException(error);
}
