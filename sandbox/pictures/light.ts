/*
 * Keeps one palette for each hour of the day and chooses between them for a scene. hourOf looks
 * for an hour in the words of the canvas and otherwise takes one of the hours the caller finds
 * suiting; lightOf turns that hour into its colours. Drawings then take their colours from the one
 * Light, so that land, sea and sky agree.
 */
import type { Canvas } from './Canvas.ts';

/** The colours of an hour. */
export interface Light {
  /** The colours of the sky, from the zenith to the horizon. */
  readonly sky: readonly string[];
  readonly sun: string;
  readonly glow: string;
  /** How high the sun or moon stands above the horizon: 0 to 1. */
  readonly height: number;
  /** What far things fade into. */
  readonly haze: string;
  /** The nearest, darkest land. */
  readonly land: string;
  /**
   * Mountain ranges move from the haze towards this colour as they come nearer, and then towards
   * the land colour.
   */
  readonly leaf: string;
  /**
   * The far colour comes first; code that reads the pair by index, as volcanoShape does with the
   * near one, depends on that order.
   */
  readonly sea: readonly [far: string, near: string];
  readonly sand: string;
  readonly wall: string;
  readonly roof: string;
  readonly gold: string;
  readonly cloud: string;
  /** Windows and lanterns; none by day. */
  readonly lamp?: string;
  /**
   * Set for dusk and night and left out elsewhere, so a missing value means no stars.
   */
  readonly stars?: boolean;
}

/**
 * The keys are the words that a picture's name may contain, and hourOf tries them in this order,
 * so moving an entry can change which hour wins. Using satisfies checks the entries against Light
 * but keeps the exact keys, from which Hour is made; a plain Record annotation would widen Hour to
 * string.
 */
export const lights = {
  dawn: {
    sky: ['#6f86c9', '#b79bcb', '#f4b6b4', '#ffdcb8'],
    sun: '#fff3dc',
    glow: '#ffe2b5',
    height: 0.16,
    haze: '#f3c5bd',
    land: '#3b3a67',
    leaf: '#58608f',
    sea: ['#f2b9ae', '#6f7fb8'],
    sand: '#eac5b4',
    wall: '#f6dfd6',
    roof: '#a8505c',
    gold: '#f5bf73',
    cloud: '#fde3da',
  },
  morning: {
    sky: ['#3fa3e6', '#86cdf3', '#cfeefa', '#f4fbf6'],
    sun: '#fffbe6',
    glow: '#fff6cf',
    height: 0.62,
    haze: '#c6e8f0',
    land: '#14594f',
    leaf: '#3fa574',
    sea: ['#7bdcdc', '#1597b5'],
    sand: '#f8e3bb',
    wall: '#fff8ea',
    roof: '#d8613c',
    gold: '#f3b83f',
    cloud: '#ffffff',
  },
  noon: {
    sky: ['#1b80d6', '#52b2ec', '#a9defa', '#def5fb'],
    sun: '#ffffff',
    glow: '#ffffff',
    height: 0.85,
    haze: '#b3dcec',
    land: '#12604a',
    leaf: '#43ab62',
    sea: ['#38c6d4', '#0b83b6'],
    sand: '#fdebc6',
    wall: '#fffdf6',
    roof: '#e2703f',
    gold: '#f6bf3c',
    cloud: '#ffffff',
  },
  golden: {
    sky: ['#6aa3cf', '#f3c38c', '#ffd48a', '#fff0c4'],
    sun: '#fffae0',
    glow: '#ffe9a8',
    height: 0.3,
    haze: '#fccf93',
    land: '#4c3450',
    leaf: '#93705a',
    sea: ['#ffd592', '#5e93a6'],
    sand: '#f6cf95',
    wall: '#ffeccb',
    roof: '#c2603a',
    gold: '#ffc64e',
    cloud: '#fff0d2',
  },
  sunset: {
    sky: ['#4a3f8f', '#b4528b', '#f77f62', '#ffc977'],
    sun: '#fff1c4',
    glow: '#ffcf7d',
    height: 0.12,
    haze: '#f59a76',
    land: '#33224f',
    leaf: '#5b3566',
    sea: ['#ff9f6e', '#57417f'],
    sand: '#d98a78',
    wall: '#f5b39b',
    roof: '#7d3558',
    gold: '#ffb45c',
    cloud: '#ffb49a',
    lamp: '#ffe08f',
  },
  dusk: {
    sky: ['#1c2b63', '#46559a', '#a583b4', '#f6b195'],
    sun: '#fff4dc',
    glow: '#ffd4ae',
    height: 0.5,
    haze: '#a48ab5',
    land: '#161e45',
    leaf: '#2c3a6b',
    sea: ['#d79aa6', '#273a76'],
    sand: '#9a87a3',
    wall: '#b9a2bd',
    roof: '#4a3163',
    gold: '#ffc67a',
    cloud: '#c9a2bd',
    lamp: '#ffdc8a',
    stars: true,
  },
  night: {
    sky: ['#0a1233', '#172658', '#2c4680', '#5a76a8'],
    sun: '#f7f3df',
    glow: '#9db7e0',
    height: 0.72,
    haze: '#3a5489',
    land: '#070d26',
    leaf: '#13224a',
    sea: ['#41639b', '#0d1a42'],
    sand: '#4b5c86',
    wall: '#5d709d',
    roof: '#1c2750',
    gold: '#ffcb6b',
    cloud: '#3d568a',
    lamp: '#ffd980',
    stars: true,
  },
  mist: {
    sky: ['#a9cfd2', '#cfe4dd', '#eef3e6', '#fbf6e6'],
    sun: '#ffffff',
    glow: '#fffbe9',
    height: 0.4,
    haze: '#dfece4',
    land: '#1f5149',
    leaf: '#5a9b7f',
    sea: ['#dcebe3', '#6fa9a8'],
    sand: '#e9e2c9',
    wall: '#fbf8ee',
    roof: '#a85c4a',
    gold: '#e5b45a',
    cloud: '#ffffff',
  },
} satisfies Record<string, Light>;

export type Hour = keyof typeof lights;

/** The hour that the name asks for, else one of those that suit the scene. */
export function hourOf(canvas: Canvas, suiting: readonly Hour[]): Hour {
  // Picked before the words are looked at, so the canvas makes the same number of picks whether or
  // not the name asks for an hour.
  const chosen = canvas.pick(suiting);
  // With two hours in a name, the earlier key of lights wins, not the earlier word: "sunset-dawn"
  // gives dawn. An hour asked for by name need not be among the suiting ones.
  return (Object.keys(lights) as Hour[]).find((hour) => canvas.has(hour)) ?? chosen;
}

/**
 * The default leaves out dusk, night and mist, so a scene gets those only when its name asks for
 * them or its caller lists them.
 */
export const lightOf = (
  canvas: Canvas,
  suiting: readonly Hour[] = ['dawn', 'morning', 'noon', 'golden', 'sunset'],
): Light => lights[hourOf(canvas, suiting)];
