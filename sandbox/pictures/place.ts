import { pagodas, volcano } from './blossom.ts';
import type { Canvas } from './Canvas.ts';
import { beach, islands } from './coast.ts';
import { fields, mountains, snow } from './highlands.ts';
import { birdsEye } from './sky.ts';
import { city, oldTown, temple } from './towns.ts';

type Scene = (canvas: Canvas) => string;

/** The words that ask for a scene, and the places that stand for one when no such word is there. */
const scenes: readonly (readonly [words: string, scene: Scene, places: string])[] = [
  ['sky clouds', birdsEye, ''],
  ['volcano', volcano, 'tokyo fuji'],
  ['pagoda', pagodas, 'osaka kyoto japan'],
  ['snow ski', snow, 'sapporo'],
  ['temple wat chedi', temple, 'ayutthaya'],
  ['fields rice terraces farm', fields, 'bali'],
  ['islands island', islands, 'krabi phi'],
  ['beach resort sea bay', beach, 'phuket samui pattaya'],
  ['oldtown village', oldTown, 'london paris zurich hanoi'],
  ['city river harbour tower', city, 'bangkok singapore seoul hong taipei dubai'],
  ['mountains mountain hills forest lodge lake', mountains, 'chiang doi'],
];

/** A landscape: the words of the name choose the scene ("krabi-islands") and the hour ("golden"). */
export const place: Scene = (canvas) => {
  const words = [...canvas.words];
  const asked = (column: 0 | 2) =>
    words.map((word) => scenes.find((entry) => entry[column].split(' ').includes(word))).find(Boolean);
  const [, scene] = asked(0) ?? asked(2) ?? canvas.pick(scenes.slice(1));
  return scene(canvas);
};
