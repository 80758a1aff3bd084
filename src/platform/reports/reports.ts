/** Sends errors to the address of the build settings. `import()` keeps 2 MB out of a build that has none. */
export async function openReports(address: string): Promise<(error: unknown) => void> {
  const reporter = await import('@sentry/react-native');
  reporter.init({ dsn: address, sendDefaultPii: false });
  return (error) => void reporter.captureException(error);
}
