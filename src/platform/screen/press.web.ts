/** A browser sends the click of a touch a moment after the finger has left. */
const UNTIL_CLICK = 100;

const waiting = new Set<() => void>();
let watching = false;
let isOn = false;
let timer: ReturnType<typeof setTimeout> | undefined;

function end(): void {
  clearTimeout(timer);
  isOn = false;
  // `isOn` is already false here, so an `afterwards` called from one of these runs at once.
  for (const then of waiting) then();
  waiting.clear();
}

function endSoon(): void {
  clearTimeout(timer);
  timer = setTimeout(end, UNTIL_CLICK);
}

export const press = {
  watch(): void {
    if (watching) return;
    watching = true;
    const listen = (type: string, heard: () => void) => document.addEventListener(type, heard, true);
    listen('pointerdown', () => {
      // A new press within the 100 ms keeps the old one's end from coming in the middle of it;
      // whatever waits then waits for both.
      clearTimeout(timer);
      isOn = true;
    });
    listen('pointerup', endSoon);
    listen('pointercancel', endSoon);
    listen('click', end);
  },
  isOn: () => isOn,
  afterwards(then: () => void): () => void {
    // The set holds a function once, however often it is handed in during a press.
    if (isOn) waiting.add(then);
    else then();
    return () => waiting.delete(then);
  },
};
