const opener = (color: string) =>
  `<p style="font-size: 11px; line-height: 18px; font-weight: 400; color: ${color}; text-indent: 1.5em; text-align: justify;">`;
const NORMAL = opener('#2E2E2E');
const WARNING = opener('#FF604A');
const EMPTY_PARAGRAPH = '&nbsp;</p>\n\n';
const SPACER = '<p style="padding-bottom: 8px"><p>';

function paragraph(piece: string): string {
  if (piece === EMPTY_PARAGRAPH) return SPACER;
  if (!piece.includes('</p>')) return piece;
  return (piece.includes('***') ? WARNING : NORMAL) + piece;
}

/** The operator's text of a day, with blanks for its line breaks and no pictures. A paragraph with "***" is a warning. */
export function planHtml(detailHtml: string): string {
  const paragraphs = detailHtml
    .replace(/<img\b[^>]*>|<br\b[^>]*>(?=<\/p>)/gi, '')
    .replace(/<br\b[^>]*>/gi, ' ')
    .split('<p>');
  return `<body style="padding: 0px; margin: 0px; ">${paragraphs.map(paragraph).join('')}</body>`;
}
