import { settle } from '../settle';

// Asked for once the first screen stands, so a browser's first file does without it.
const kit = () => import('expo-location');

type Position = { latitude: number; longitude: number };

export const location = {
  /** "undetermined" until the traveller has answered once. */
  permission: () =>
    settle<string>(async () => (await (await kit()).getForegroundPermissionsAsync()).status, 'undetermined', 5000),
  ask: () => settle(async () => (await (await kit()).requestForegroundPermissionsAsync()).granted, false, 60_000),
  /** Null when refused or not found in time. */
  here: (accuracy: 'Balanced' | 'Low' = 'Balanced') =>
    settle<Position | null>(
      async () => {
        const { Accuracy, getCurrentPositionAsync } = await kit();
        return (await getCurrentPositionAsync({ accuracy: Accuracy[accuracy] })).coords;
      },
      null,
      15_000,
    ),
  /** Answers at once where the phone remembers a position; else like `here`. */
  async lastKnown(): Promise<Position | null> {
    const last = await settle(async () => (await kit()).getLastKnownPositionAsync(), null, 2000);
    return last?.coords ?? location.here();
  },
};
