/** Only a browser needs this: a finger scrolls by itself. */
export function scrollByMouse(): void {}
