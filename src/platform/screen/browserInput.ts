/** Only a browser's keys and clicks need this. */
export function tameBrowserInput(): void {}
