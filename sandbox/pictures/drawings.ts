/*
 * Gathers the drawing functions into one table, so that a picture can be looked up by the name of
 * its kind. The type of valid names is taken from the table's own keys.
 */
import { airline } from './airline.ts';
import { banner } from './banner.ts';
import type { Canvas } from './Canvas.ts';
import { car, carCompany, road } from './car.ts';
import { consent } from './consent.ts';
import { flag } from './flag.ts';
import { food } from './food.ts';
import { hotel } from './hotel.ts';
import { brand, card, counter, emoji, icon, payment } from './icons.ts';
import { passport } from './passport.ts';
import { place } from './place.ts';
import { nobody, portrait } from './portrait.ts';
import { interior } from './room.ts';
import { tierCard } from './tierCard.ts';

/** Draws on a canvas and gives the markup. A new kind of picture is named here. */
export type Drawing = (canvas: Canvas) => string;

/**
 * The satisfies check tests each entry against Drawing but keeps the exact keys; a plain
 * Record<string, Drawing> annotation would widen PictureKind to string.
 */
export const drawings = {
  place,
  hotel,
  room: interior,
  food,
  portrait,
  nobody,
  passport,
  banner,
  consent,
  airline,
  flag,
  emoji,
  icon,
  brand,
  card,
  counter,
  payment,
  tierCard,
  car,
  carCompany,
  road,
} satisfies Record<string, Drawing>;

export type PictureKind = keyof typeof drawings;
