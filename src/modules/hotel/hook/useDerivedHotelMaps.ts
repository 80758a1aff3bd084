import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { CM } from '@/common/components/Base/theme/CM';
import type { MapPoint, MapRegion } from '@/platform/views/MapPanel.types';
import { boxOf, hasMovedFar, type SearchArea, searchArea, startRegion } from '../models/map/mapArea';

export interface MapOptions {
  /** Milliseconds of rest before a search. */
  readonly debouncedTime?: number;
  /** The share of the view that the map must have moved by. */
  readonly scaledDiff: number;
}

/** What has moved the camera, when it was not the traveller's finger on the map. */
export type MapAction = 'marker-press' | 'list-scroll' | undefined;

const ACTION_MS = 1000;

/** Tells which piece of the map is to be searched: at the start, and when the traveller has moved far enough. */
export function useDerivedHotelMaps(point: MapPoint, onRegionChange: (area: SearchArea) => void, option: MapOptions) {
  const [region] = useState(() => startRegion(point, CM.screenWidth(), CM.screenHeight()));
  const { current: now } = useRef({
    /** What movements are measured from. */
    box: boxOf(region),
    action: undefined as MapAction,
    actionUntil: 0,
    search: undefined as ReturnType<typeof setTimeout> | undefined,
  });

  const start = useEffectEvent(() => onRegionChange(searchArea(region, CM.screenWidth())));
  useEffect(() => {
    start();
    return () => clearTimeout(now.search);
  }, [now]);

  const lastAction = () => (Date.now() < now.actionUntil ? now.action : undefined);
  const setLastAction = (action: MapAction) => Object.assign(now, { action, actionUntil: Date.now() + ACTION_MS });

  const debouncedSave = (seen: MapRegion) => {
    clearTimeout(now.search);
    now.search = setTimeout(() => {
      if (!hasMovedFar(boxOf(seen), now.box, option.scaledDiff)) return;
      now.box = boxOf(seen);
      onRegionChange(searchArea(seen, CM.screenWidth()));
    }, option.debouncedTime ?? 300);
  };

  /** A movement has ended. */
  const changeLatLong = (seen: MapRegion) => {
    if (lastAction()) now.box = boxOf(seen);
    else debouncedSave(seen);
  };

  return { region, changeLatLong, lastAction, setLastAction };
}
