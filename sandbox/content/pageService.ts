/*
 * Serves the web pages under /pages, and the two font files that their style sheet can load. A
 * request passes the name check in pages.ts, has its language chosen, and gets its heading and
 * body poured into one HTML frame that carries the styles inline. Pictures whose src starts with a
 * slash are pointed at the origin of the world, so they load from there whatever host served the
 * page.
 */
import { createReadStream } from 'node:fs';
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { fontFaces } from './fontFaces.ts';
import { hasPage, pageText } from './pages.ts';

const fonts = `${import.meta.dirname}/../../node_modules/@expo-google-fonts/noto-sans-thai`;
const faces = { 400: '400Regular/NotoSansThai_400Regular.ttf', 700: '700Bold/NotoSansThai_700Bold.ttf' };

const style = `
  ${fontFaces}
  :root { color-scheme: light; font: 16px/1.65 Words, system-ui, sans-serif; color: #26334d }
  body { margin: 0 auto; max-width: 42rem; padding: 20px 20px 48px }
  h1 { font-size: 1.5rem; line-height: 1.3; margin: .6em 0 } h2 { font-size: 1.1rem; margin: 1.6em 0 .3em }
  a { color: #2f77ff } img { width: 100%; border-radius: 16px; display: block }
  nav { display: flex; justify-content: flex-end; gap: 12px; font-size: .9rem }
  .code { display: inline-block; padding: 10px 18px; border: 2px dashed #2f77ff; border-radius: 12px;
    font-weight: 700; letter-spacing: .08em; color: #2f77ff }`;

/** The web pages that the app links to: terms, help, stories. "/pages/terms" or "/pages/terms/th". */
export const pages: Service = (app, world) => {
  // Gives /pages/fonts/400 and /pages/fonts/700. Fastify prefers a fixed path to one with
  // parameters, so these win over the page route below.
  for (const [weight, file] of Object.entries(faces))
    app.get(`/pages/fonts/${weight}`, async (_request, reply) =>
      reply.type('font/ttf').send(createReadStream(`${fonts}/${file}`)),
    );

  app.get<{ Params: { name: string; locale?: string } }>(
    '/pages/:name/:locale?',
    async ({ params, headers }, reply) => {
      const { name } = params;
      // Must come before pageText, which puts the name into a file path and reads that file
      // without checking it.
      if (!hasPage(name)) throw new Refusal(404, 'No such page', 404);
      // A language in the path wins over the header. Only the start of the header counts:
      // "th-TH,en" gives Thai, "en-US,th" gives English.
      const locale = params.locale || (/^th/.test(headers['accept-language'] ?? '') ? 'th' : 'en');
      const { title, body } = pageText(name, locale);
      return reply.type('text/html; charset=utf-8').send(
        `<!doctype html><html lang="${locale === 'th' ? 'th' : 'en'}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>${title}</title><style>${style}</style>
<nav><a href="/pages/${name}/th">ไทย</a><a href="/pages/${name}/en">English</a></nav>
<h1>${title}</h1>${body.replaceAll('src="/', `src="${world.origin}/`)}</html>`,
      );
    },
  );
};
