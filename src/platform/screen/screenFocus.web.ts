import { UNFRAMED } from './browserInput.web';

/** A new screen may have to be fetched, or an overlay may be in front of it at first. */
const ATTEMPTS = 50;
/** For so many attempts only a title counts, which may have to load; after that a button is good enough. */
const FOR_TITLE = 15;
const PAUSE = 100;

/** Where the focus was on each screen. */
const left = new Map<string, WeakRef<HTMLElement>>();
let current: string | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
let naming: ReturnType<typeof setTimeout> | undefined;
/** What the tab is called without a screen. */
let app = '';
/** Somebody goes from button to button by the keyboard. */
let isTabbing = false;

const isInFront = (element: Element) =>
  element.getClientRects().length > 0 && !element.closest('[aria-hidden="true"], [inert]');
const isInWindow = (element: Element) => element.closest('dialog, [aria-modal="true"]') !== null;

/** Nobody asked for it, so it shows no frame: but for a button, to who may press it by the keyboard. */
function focus(element: HTMLElement): void {
  const isTitle = element.tabIndex < 0;
  if (isTitle) element.tabIndex = -1; // it takes no focus without it
  if (isTitle || !isTabbing) {
    element.setAttribute(UNFRAMED, '');
    element.addEventListener('blur', () => element.removeAttribute(UNFRAMED), { once: true });
  }
  element.focus({ preventScroll: true });
}

function noteTabbing(event: Event): void {
  isTabbing = event instanceof KeyboardEvent && (isTabbing || event.key === 'Tab');
}

const first = (selector: string) =>
  [...document.querySelectorAll<HTMLElement>(selector)].find((element) => isInFront(element) && !isInWindow(element));

/** Where a reader starts on the screen in front: at its title, or without one at its first button. */
const start = (attempts: number) =>
  first('h1') ?? (attempts > ATTEMPTS - FOR_TITLE ? undefined : first('[role="button"]'));

/** Calls the browser's tab by the title of the screen in front, which may have to load. */
function nameTab(attempts: number): void {
  const title = first('h1')?.textContent;
  document.title = title ? `${title} | ${app}` : app;
  if (!title && attempts > 1) naming = setTimeout(nameTab, PAUSE, attempts - 1);
}

function settle(attempts: number): void {
  const { activeElement, body } = document;
  const hasFocus = activeElement !== null && activeElement !== body && isInFront(activeElement);
  if (hasFocus && !isInWindow(activeElement)) return;
  const before = left.get(current ?? '')?.deref();
  const place = hasFocus ? undefined : before && isInFront(before) ? before : start(attempts);
  if (place) focus(place);
  else if (attempts > 1) timer = setTimeout(settle, PAUSE, attempts - 1);
}

function remember({ target }: FocusEvent): void {
  // A field that got the focus back would open the keyboard.
  if (!(target instanceof HTMLElement) || target.matches('input, textarea') || isInWindow(target)) return;
  if (current && isInFront(target)) left.set(current, new WeakRef(target));
}

/** What covers have shut off, and how many of them. */
const shut = new Map<HTMLElement, number>();

const heightOf = (element: Element) => Number(getComputedStyle(element).zIndex) || 0;

/** All that is drawn below a view, up to the page's body. What lies over it stays in reach, as a toast does. */
function beneath(view: Element): Element[] {
  const { parentElement: parent } = view;
  if (!parent || parent === document.body) return [];
  const drawn = [...parent.children].sort((one, other) => heightOf(one) - heightOf(other));
  return [...drawn.slice(0, drawn.indexOf(view)), ...beneath(parent)];
}

export const screenFocus = {
  follow(screen: string | undefined): void {
    if (screen === current) return;
    const isFirst = current === undefined;
    current = screen;
    clearTimeout(timer);
    clearTimeout(naming);
    if (screen) naming = setTimeout(nameTab, PAUSE, ATTEMPTS);
    if (isFirst) {
      app ||= document.title;
      document.addEventListener('focusin', remember);
      for (const input of ['keydown', 'pointerdown']) document.addEventListener(input, noteTabbing, true);
    } else if (screen) timer = setTimeout(settle, PAUSE, ATTEMPTS);
  },

  regain(): void {
    if (!current) return;
    clearTimeout(timer);
    timer = setTimeout(settle, PAUSE, ATTEMPTS);
  },

  cover(view: unknown): () => void {
    const cover = view as HTMLElement;
    const before = document.activeElement;
    const covered = beneath(cover).filter(
      (each): each is HTMLElement => each instanceof HTMLElement && (!each.inert || shut.has(each)),
    );
    for (const each of covered) {
      each.inert = true;
      shut.set(each, (shut.get(each) ?? 0) + 1);
    }
    if (!cover.contains(before)) cover.querySelector<HTMLElement>('[tabindex="-1"]')?.focus({ preventScroll: true });
    return () => {
      for (const each of covered) {
        const others = (shut.get(each) ?? 1) - 1;
        each.inert = others > 0;
        if (others) shut.set(each, others);
        else shut.delete(each);
      }
      if (before instanceof HTMLElement && isInFront(before)) before.focus({ preventScroll: true });
    };
  },

  /** A cover has the focus from its first moment. */
  enter(): void {},
};
