import { pause } from '@/core/state/pause';

/** Gives a sheet or a dialog the time to go, before the busy overlay comes. */
export const sheetClosed = () => pause(600);
