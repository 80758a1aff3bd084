import { globSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

const LEVELS = ['platform', 'core', 'common', 'modules', 'app'];

/** Packages that compute, hold state, draw or animate; all others serve a phone's own services. */
const ANYWHERE =
  /^(react|react-native|expo-linear-gradient|i18next|libphonenumber-js|mobx|mobx-react-lite|date-fns|qrcode|qs|@expo-google-fonts|@native-html|@react-navigation|react-native-(gesture-handler|reanimated|reanimated-carousel|safe-area-context|svg|worklets))(\/|$)/;

/** What must be there at run time: `import type` is free. */
const IMPORT = /^(?:import|export) (?!type\b)(?:[^'";]*? from )?'([^']+)'|\bimport\('([^']+)'\)/gm;

/** "modules/flight/screens/x" for "../screens/x" in a file of `modules/flight/stores`; a package keeps its name. */
function placeOf(name: string, file: string): string {
  if (name.startsWith('@/')) return name.slice(2);
  return name.startsWith('.') ? new URL(name, `file:///${file}`).pathname.slice(1) : name;
}

const breaches = (isBreach: (file: string, imported: string) => boolean) =>
  globSync('**/*.{ts,tsx}', { cwd: import.meta.dirname })
    // The bench's empty app stands for the libraries themselves.
    .filter((file) => !file.includes('.test.') && file !== 'app/EmptyApp.tsx')
    .flatMap((file) =>
      [...readFileSync(`${import.meta.dirname}/${file}`, 'utf8').matchAll(IMPORT)]
        .map(([, fixed, late = '']) => placeOf(fixed ?? late, file))
        .filter((imported) => isBreach(file, imported))
        .map((imported) => `${file} imports ${imported}`),
    );

const levelOf = (place: string) => LEVELS.indexOf(place.split('/', 1)[0] ?? '');
const featureOf = (place: string) => /^modules\/(\w+)/.exec(place)?.[1];

test('a file imports from its own level or below', () => {
  expect(breaches((file, imported) => levelOf(imported) > levelOf(file))).toEqual([]);
});

test('only adapters import the packages of phone services', () => {
  const isPhoneService = (imported: string) => levelOf(imported) < 0 && !ANYWHERE.test(imported);
  expect(breaches((file, imported) => !file.startsWith('platform/') && isPhoneService(imported))).toEqual([]);
});

test('a feature draws no screen of another', () => {
  const isOthersScreen = (file: string, imported: string) =>
    /\/screens\//.test(imported) && featureOf(imported) !== featureOf(file) && levelOf(file) < LEVELS.indexOf('app');
  expect(breaches(isOthersScreen)).toEqual([]);
});
