import { globSync, readFileSync } from 'node:fs';
import { transformAsync } from '@babel/core';
import { defineConfig, type Plugin } from 'vitest/config';

const asset = /\.(png|jpe?g|gif|webp|ttf|otf|mp[34]|lottie|wasm)$/;

/** Pictures, fonts and WebAssembly are only names here. */
const assets = {
  name: 'assets',
  resolveId: {
    order: 'pre' as const,
    handler: (id: string) => (asset.test(id) ? `\0asset:${id}.js` : null),
  },
  load: (id: string) => (id.startsWith('\0asset:') ? `export default ${JSON.stringify(id.slice(7, -3))}` : null),
};

/** What Metro does and Vite does not: Reanimated's worklets, and `require('./picture.png')`. */
const likeMetro: Plugin = {
  name: 'like-metro',
  enforce: 'pre',
  async transform(code, id) {
    const file = id.replace(/\?.*/, '');
    if (file.includes('/node_modules/') || !/\.[jt]sx?$/.test(file)) return null;
    const plain = code.replace(/\brequire\(\s*(['"][^'"]+['"])\s*\)/g, (call, name) =>
      asset.test(name.slice(1, -1)) ? name : call,
    );
    if (!/['"]react-native-(reanimated|worklets)['"]/.test(code)) return plain === code ? null : { code: plain };
    const out = await transformAsync(plain, {
      filename: file,
      babelrc: false,
      configFile: false,
      sourceMaps: true,
      parserOpts: { plugins: ['jsx', 'typescript'] },
      plugins: ['react-native-worklets/plugin'],
    });
    return out?.code ? { code: out.code, map: out.map } : null;
  },
};

/** The packages that the app's web side imports: bundled once, not loaded file by file in every worker. */
function importedPackages(): string[] {
  const names = new Set(['react', 'react/jsx-runtime', 'react/jsx-dev-runtime', 'react-dom', 'react-dom/client']);
  for (const name of ['react-native-web', '@testing-library/react', '@testing-library/user-event']) names.add(name);
  const files = globSync('src/**/*.{ts,tsx}');
  const hasTwin = (file: string) => files.some((other) => other.startsWith(file.replace(/\.tsx?$/, '.web.ts')));
  for (const file of files.filter((file) => !hasTwin(file)))
    for (const [, name = ''] of readFileSync(file, 'utf8').matchAll(
      /^(?:import|export)\s(?!type\b)(?:[^'";]*?\sfrom\s+)?['"]([^.'"][^'"]*)['"]/gm,
    ))
      if (!name.startsWith('@/') && !/^node:|\.(css|wasm)$/.test(name)) names.add(name);
  for (const name of ['react-native', 'vitest']) names.delete(name);
  return [...names].sort();
}

const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.jsx', '.mjs', '.js', '.json'];
const mainFields = ['browser', 'module', 'main'];

const bundled = {
  enabled: true,
  include: importedPackages(),
  rolldownOptions: {
    shimMissingExports: true,
    resolve: { extensions, mainFields },
    plugins: [assets],
  },
};

/** React Native for Web in place of React Native, as in the web bundle. */
const web = {
  plugins: [assets, likeMetro],
  define: { __DEV__: 'true', 'process.env.EXPO_OS': '"web"' },
  resolve: {
    alias: [
      { find: /^@\//, replacement: `${import.meta.dirname}/src/` },
      { find: /^react-native$/, replacement: 'react-native-web' },
      {
        find: '@react-native/assets-registry/registry',
        replacement: 'react-native-web/dist/modules/AssetRegistry',
      },
    ],
    mainFields,
    extensions,
  },
};

export default defineConfig({
  test: {
    isolate: false, // test/fresh.ts gives every file fresh modules; a fresh process a file costs many times more
    fsModuleCache: true,
    silent: 'passed-only',
    testTimeout: 30_000,
    // A busy machine is slow; a test that passes waits no longer for it.
    expect: { poll: { timeout: 15_000 } },
    restoreMocks: true,
    unstubGlobals: true,
    unstubEnvs: true,
    reporters: ['default', './test/reporter.ts'],
    projects: [
      {
        // stores, models, rules: no DOM
        ...web,
        test: {
          name: 'unit',
          environment: 'node',
          include: ['{src,sandbox,scripts}/**/*.test.ts'],
          setupFiles: ['./test/fresh.ts', './test/phone.ts'],
          deps: { optimizer: { ssr: bundled } },
        },
      },
      {
        // components
        ...web,
        test: {
          name: 'ui',
          environment: 'jsdom',
          include: ['src/**/*.test.tsx'],
          setupFiles: ['./test/fresh.ts', './test/phone.ts', './test/dom.ts'],
          deps: { optimizer: { client: bundled } },
        },
      },
      {
        // journeys: the exported web app and the sandbox in real Chromium; last, since each worker drives a whole browser
        test: {
          name: 'journeys',
          environment: 'node',
          include: process.env.PICTURES
            ? ['journeys/booking.test.ts', 'journeys/*.pictures.ts']
            : ['journeys/**/*.test.ts'],
          globalSetup: ['./journeys/site.ts'],
          setupFiles: ['./test/fresh.ts'],
          maxWorkers: 4,
          sequence: { groupOrder: 1 },
          // Patience for a busy machine: a fault shows in what a journey sees, not in how long it takes.
          testTimeout: 480_000,
          hookTimeout: 60_000,
          expect: { poll: { timeout: 30_000 } },
        },
      },
    ],
  },
});
