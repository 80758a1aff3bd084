/** A screen reader says what changes in a region that it has already seen. */
const NOTICED = 100;
const SAID = 1000;
let region: HTMLElement | undefined;
let timers: ReturnType<typeof setTimeout>[] = [];

function makeRegion(): HTMLElement {
  const made = document.createElement('div');
  made.role = 'status';
  made.style.cssText = 'position: absolute; top: 0; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  return made;
}

export function announce(text: string): void {
  region ??= makeRegion();
  const spoken = region;
  // What lies under an open window is not read out.
  const [window, sheet] = ['dialog[open]', '[aria-modal="true"]'].map((open) =>
    [...document.querySelectorAll(open)].at(-1),
  );
  const page = window ?? sheet ?? document.body;
  if (spoken.parentElement !== page) page.append(spoken);
  timers.forEach(clearTimeout);
  const write = (words: string) => () => {
    spoken.textContent = words;
  };
  timers = [setTimeout(write(text), NOTICED), setTimeout(write(''), SAID)];
}
