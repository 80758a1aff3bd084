/** Only a browser needs this: no phone has a space bar that presses controls. */
export function pressBySpace(): void {}
