export interface AttributionEvent {
  readonly params?: Record<string, unknown>;
  readonly error?: string | null;
  readonly uri?: string;
}

/**
 * The service that tells which link led to the installation. It needs a native build with its kit, which this project
 * does not hold: a build that has one calls `receive` with what it reports.
 */
const listeners = new Set<(event: AttributionEvent) => void>();
/** What came before anybody listened. */
const early: AttributionEvent[] = [];
export const attribution = {
  subscribe(heard: (event: AttributionEvent) => void): () => void {
    listeners.add(heard);
    for (const event of early.splice(0)) heard(event);
    return () => listeners.delete(heard);
  },
  receive(event: AttributionEvent): void {
    if (listeners.size === 0) early.push(event);
    for (const heard of listeners) heard(event);
  },
};
