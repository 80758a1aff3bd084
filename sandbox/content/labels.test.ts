import { globSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { notificationTypes } from '../notification/notificationTypes.ts';
import { createWorld } from '../world.ts';
import { readLabels } from './labels.ts';
import { tables } from './tables.ts';

const src = `${import.meta.dirname}/../../src`;
const files = globSync(`${src}/**/*.{ts,tsx}`).filter((file) => !file.includes('.test.'));

/** Calls whose dotted argument is the path of a reply's field, or the key of a setting or a switch. */
const readers =
  /\bcase '[^']*'|\b(?:texts?|optionalText|number|optionalNumber|flag|list|records?|value|has|get|getNumber|find|fields|configured\w*|nameField|isOffered|isOpen\w*|ConditionManager\.t)\(\s*'[^']*'/g;

test('every text that the code asks for is there, in both languages', () => {
  const world = createWorld();
  const labels = new Set(readLabels().map(({ key }) => key));
  const { 'app-labels': _labels, ...contents } = tables;
  // Settings, switches, pictures, blocks and the kinds and channels of notifications have dotted names of their own.
  const others = JSON.stringify([
    notificationTypes,
    'notification.push',
    'redeem.points', // the end of a switch's key
    Object.values(contents).map((table) => table(world, 'en')),
  ]);
  // A key may stand for a family: with a plural or a context behind it, or as the beginning of several.
  const isKnown = (key: string) =>
    labels.has(key) || [...labels].some((label) => label.startsWith(`${key}_`) || label.startsWith(`${key}.`));
  const families = new Set([...labels].filter((key) => key.includes('.')).map((key) => key.split('.')[0]));

  const missing = new Map<string, string>();
  for (const file of files) {
    const code = readFileSync(file, 'utf8').replace(readers, '');
    const asked = [...code.matchAll(/\bt\(\s*'([^']+)'/g)].map(([, key = '']) => key);
    const named = [...code.matchAll(/'([a-zA-Z\d]+(?:\.[\w-]+)+)'/g)]
      .map(([, key = '']) => key)
      .filter((key) => families.has(key.split('.')[0]) && !others.includes(`"${key}"`));
    for (const key of [...asked, ...named]) if (!isKnown(key)) missing.set(key, file.replace(/.*\/src\//, ''));
  }
  expect(Object.fromEntries(missing)).toEqual({});
});
