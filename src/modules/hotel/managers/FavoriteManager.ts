export const FavoriteManager = {
  /** Moves the favourites that a visitor kept on the phone into the member's account. */
  async moveLocalStoreToDBStore(): Promise<void> {},
};
