import { type ComponentType, useEffect } from 'react';
import { Platform } from 'react-native';
import { later, once } from '@/common/functions/later';
import { loadKits } from '@/platform/kits';
import { lateScreens } from './lateScreens';
import { NoScreen } from './NoScreen';

type Area = keyof typeof lateScreens;
type ScreenOf<A extends Area> = keyof Awaited<ReturnType<(typeof lateScreens)[A]>> & string;
type Screens = Record<string, unknown>;

const areas = new Map<Area, () => Screens | Promise<Screens>>();
const frames = new Map<string, ComponentType>();

function load(area: Area): Screens | Promise<Screens> {
  const screens = areas.get(area) ?? once(async () => (await Promise.all([lateScreens[area](), loadKits()]))[0]);
  areas.set(area, screens);
  return screens();
}

/** The screen of this name, which a browser may still have to fetch. Its module is evaluated when it first opens. */
export function lateScreen<A extends Area>(area: A, name: ScreenOf<A>): ComponentType {
  const choose = (screens: Screens) => screens[name] as ComponentType;
  const find = () => {
    const screens = load(area);
    return screens instanceof Promise ? screens.then(choose) : choose(screens);
  };
  const frame = frames.get(name) ?? later(find, NoScreen);
  frames.set(name, frame);
  return frame;
}

/** The first screen has drawn itself by then (ms). */
const AT_REST = 1000;
/** A phone has nothing to fetch: taking every area ahead only spares it a frame of waiting. */
const AHEAD = Platform.OS === 'web' ? (['shared'] as const) : (Object.keys(lateScreens) as Area[]);

/** Fetches what every product needs before anybody asks for it. */
export function useScreensAhead(): void {
  useEffect(() => {
    const timer = setTimeout(() => Promise.allSettled(AHEAD.map(load)), AT_REST);
    return () => clearTimeout(timer);
  }, []);
}
