/** How pushes make themselves known on this phone. Never both. */
export interface PushFlags {
  readonly isMute: boolean;
  /** Sound and vibration. */
  readonly isSound: boolean;
}
