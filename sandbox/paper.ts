/*
 * Builds whole HTML pages as strings for papers that belong to a booking. `paperTable` turns rows
 * of plain text into markup, and its result can go in as the `text` of `paperPage`, which sets it
 * below a header and the title. Only the table cells are escaped here; the title, number and text
 * are inserted as they come.
 */
import { fontFaces } from './content/fontFaces.ts';
import { escaped } from './pictures/Canvas.ts';

const style = `
  ${fontFaces}
  body { margin: 0 auto; max-width: 40rem; padding: 24px 20px 48px; color: #26334d; font: 16px/1.6 Words, system-ui, sans-serif }
  header { display: flex; justify-content: space-between; align-items: center; border-bottom: 2px solid #2f77ff; padding-bottom: 12px }
  img { height: 32px } h1 { font-size: 1.25rem; margin: 24px 0 8px } td { padding: 6px 24px 6px 0; vertical-align: top }
  td:last-child { text-align: right; padding-right: 0; font-weight: 600 } table { width: 100%; border-collapse: collapse }
  tr + tr { border-top: 1px solid #e6ebf5 }`;

/**
 * The last cell of a row is set bold and to the right by the style above, so amounts belong there.
 * A cell `A & B` becomes `A &amp; B`, and an empty list gives an empty table.
 */
export const paperTable = (rows: readonly (readonly string[])[]) =>
  `<table>${rows.map((cells) => `<tr>${cells.map((cell) => `<td>${escaped(cell)}</td>`).join('')}</tr>`).join('')}</table>`;

/** A ticket, a voucher or a receipt as a web page. `text` is markup. */
export const paperPage = (title: string, bookingNumber: string, text: string): string =>
  `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><style>${style}</style>
<header><img src="/pictures/brand/180x40/wendora.svg" alt="Wendora"><b>${bookingNumber}</b></header>
<h1>${title}</h1>${text}</html>`;
