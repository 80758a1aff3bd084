/** Styles that give a page the family "Words", which has Thai letters on every machine. */
export const fontFaces = [400, 700]
  .map((weight) => `@font-face { font-family: Words; font-weight: ${weight}; src: url(/pages/fonts/${weight}) }`)
  .join('');
