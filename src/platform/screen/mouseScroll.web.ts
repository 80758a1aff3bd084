/**
 * Lets a mouse drag sideways lists. One lasting `pointerdown` listener finds the list under the
 * mouse and hands it to `draw`, which listens to the document until the release, so the mouse may
 * leave the list meanwhile. After a real drag the click is swallowed and `settle` lets the list
 * run on.
 */
let listening = false;

/** From now on a mouse draws whatever scrolls sideways, as a finger does: its wheel cannot. */
export function scrollByMouse(): void {
  if (listening) return;
  listening = true;
  document.addEventListener('pointerdown', (press) => {
    const list = press.pointerType === 'mouse' && press.button === 0 && sidewaysScroller(press.target as Element);
    if (list) draw(list, press);
  });
}

/** What scrolls sideways under the mouse, unless something on the way takes sideways moves itself. */
function sidewaysScroller(start: Element | null): HTMLElement | undefined {
  for (let node = start; node instanceof HTMLElement; node = node.parentElement) {
    const { overflowX, touchAction } = getComputedStyle(node);
    // Asked before the width, so a scroller that is itself marked `pan-y` is left alone too.
    if (/^(none|pan-y)$/.test(touchAction) || /^(INPUT|TEXTAREA|SELECT)$/.test(node.tagName)) return;
    if (node.scrollWidth > node.clientWidth + 1 && /auto|scroll/.test(overflowX)) return node;
  }
}

function draw(list: HTMLElement, press: PointerEvent): void {
  const from = list.scrollLeft;
  const snap = list.style.scrollSnapType;
  let drawn = false;
  let speed = 0;
  let before = press;
  const onMove = (event: PointerEvent) => {
    const way = event.clientX - press.clientX;
    // Below 6 pixels it is still a click; once drawn, the list also follows back to where it
    // began.
    if (!drawn && Math.abs(way) < 6) return;
    if (!drawn) list.style.scrollSnapType = 'none'; // otherwise every move is taken back
    drawn = true;
    // Pixels per millisecond over the last move only; the 1 keeps two events of the same moment
    // from dividing by zero.
    speed = (event.clientX - before.clientX) / Math.max(event.timeStamp - before.timeStamp, 1);
    before = event;
    list.scrollLeft = from - way;
  };
  const onEnd = () => {
    for (const type of ['selectstart', 'dragstart']) document.removeEventListener(type, prevent, true);
    document.removeEventListener('pointermove', onMove);
    document.removeEventListener('pointerup', onEnd);
    document.removeEventListener('pointercancel', onEnd);
    if (!drawn) return;
    // The click comes after `pointerup`. Caught on its way down, it never reaches the control; the
    // timeout ends this even if no click comes.
    document.addEventListener('click', prevent, true);
    setTimeout(() => document.removeEventListener('click', prevent, true));
    settle(list, speed, () => {
      list.style.scrollSnapType = snap;
    });
  };
  for (const type of ['selectstart', 'dragstart']) document.addEventListener(type, prevent, true);
  document.addEventListener('pointermove', onMove);
  document.addEventListener('pointerup', onEnd);
  document.addEventListener('pointercancel', onEnd);
}

function prevent(event: Event): void {
  event.preventDefault();
  event.stopPropagation();
}

/** Lets the list run out, to the place of a child if its children have places to snap to. */
function settle(list: HTMLElement, speed: number, done: () => void): void {
  const furthest = list.clientWidth / 2;
  // It runs on against the mouse, by half the list's width at most: at a speed of -2 a list 300
  // wide gets 150, not 300.
  let way = Math.min(Math.max(-speed * 150, -furthest), furthest);
  const edge = list.getBoundingClientRect().left + (Number.parseFloat(getComputedStyle(list).scrollPaddingLeft) || 0);
  const stops = [...list.querySelectorAll('*')]
    .filter((child) => getComputedStyle(child).scrollSnapAlign.startsWith('start'))
    .map((child) => child.getBoundingClientRect().left - edge);
  // With stops at -80, 120 and 320, a way of 150 becomes 120.
  if (stops.length) way = stops.reduce((best, stop) => (Math.abs(stop - way) < Math.abs(best - way) ? stop : best));
  list.scrollBy({ left: way, behavior: 'smooth' });
  // Snapping stays off while the smooth scroll has its time.
  setTimeout(done, 500);
}
