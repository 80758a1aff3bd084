/*
 * Reads the accelerometer through expo-sensors and reduces its three axes to one strength.
 */
import { Accelerometer } from 'expo-sensors';
import { settle } from '../settle';

/** How hard the phone is moved, in units of g. */
export const motion = {
  isAvailable: () => settle(() => Accelerometer.isAvailableAsync(), false, 3000),
  permission: () =>
    settle<{ status: string }>(() => Accelerometer.getPermissionsAsync(), { status: 'undetermined' }, 3000),
  ask: () => settle<{ status: string }>(() => Accelerometer.requestPermissionsAsync(), { status: 'denied' }),
  listen(felt: (strength: number) => void): () => void {
    // The length of the vector does not depend on how the phone is held: lying still, (0, 0, 1)
    // gives about 1.
    const readings = Accelerometer.addListener(({ x, y, z }) => felt(Math.hypot(x, y, z)));
    return () => readings.remove();
  },
};
