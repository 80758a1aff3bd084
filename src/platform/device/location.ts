import { settle } from '../settle';

// Asked for once the first screen stands, so a browser's first file does without it.
const kit = () => import('expo-location');

export const location = {
  ask: () => settle(async () => (await (await kit()).requestForegroundPermissionsAsync()).granted, false, 60_000),
  /** Null when refused or not found in time. */
  here: () =>
    settle<{ latitude: number; longitude: number } | null>(
      async () => {
        const { Accuracy, getCurrentPositionAsync } = await kit();
        return (await getCurrentPositionAsync({ accuracy: Accuracy.Balanced })).coords;
      },
      null,
      15_000,
    ),
};
