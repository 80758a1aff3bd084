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
export const attribution = {
  subscribe(heard: (event: AttributionEvent) => void): () => void {
    listeners.add(heard);
    return () => listeners.delete(heard);
  },
  receive(event: AttributionEvent): void {
    for (const heard of listeners) heard(event);
  },
};
