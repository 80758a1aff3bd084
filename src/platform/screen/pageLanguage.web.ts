/** A screen reader chooses its voice by it, and the browser where to break Thai lines. */
export function setPageLanguage(locale: string): void {
  document.documentElement.lang = locale;
}
