/** A browser reports tilt in radians, not how hard it is moved. */
export const motion = {
  isAvailable: async () => false,
  permission: async () => ({ status: 'undetermined' }),
  ask: async () => ({ status: 'denied' }),
  listen: (_felt: (strength: number) => void) => () => {},
};
