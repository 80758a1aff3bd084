export interface Route {
  readonly name: string;
  readonly params?: object;
  /** The routes of the navigator inside this one. */
  readonly state?: { readonly index?: number; readonly routes: readonly Route[] };
}

/** How code without a screen of its own moves through the app. Nothing happens while no navigator is drawn. */
export interface Navigation {
  /** Goes to a route wherever it is registered, and back to it when it is already open below. */
  navigate(name: string, params?: object): void;
  push(name: string, params?: object): void;
  /** Replaces the routes of the stack that knows them. */
  reset(index: number, routes: readonly Route[]): void;
  pop(count?: number): void;
  getState(): { readonly index?: number; readonly routes: readonly Route[] } | undefined;
  getCurrentRoute(): Route | undefined;
}
