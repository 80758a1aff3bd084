/** Only a browser needs this: no phone has keys that press controls. */
export function easeKeyboardUse(): void {}
