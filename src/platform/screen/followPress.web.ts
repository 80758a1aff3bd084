export function followPress(press: object, find: () => unknown): void {
  // A key press is the browser's own event, whose `detail` is 0. For a mouse or a finger it counts the clicks.
  const { detail } = ('nativeEvent' in press ? press.nativeEvent : press) as UIEvent;
  if (detail === 0) setTimeout(() => (find() as HTMLElement | null)?.focus({ preventScroll: true }));
}
