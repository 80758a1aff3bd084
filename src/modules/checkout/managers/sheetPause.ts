import { pause } from '@/core/state/pause';

/** Lets a sheet or the busy overlay finish moving: a phone shows only one of them at a time. */
export const sheetPause = (): Promise<void> => pause(700);
