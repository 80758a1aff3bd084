/** Marks what has the focus without a ring. */
export const UNFRAMED = 'data-unframed';

// A ring that can be seen on white and on the main colour alike. A control with a look of its own keeps it.
const RING = `
  :where(:focus-visible) { outline: 2px solid #1A34A3; outline-offset: 0 }
  :where([role="tab"]:focus-visible) { outline-offset: -2px }
  :where([${UNFRAMED}]) { outline: none }`;

// An iPhone zooms the page at a tap into a field with smaller text.
const FIELDS = '@supports (-webkit-touch-callout: none) { input, textarea { font-size: 16px !important } }';

const ROLES = ['checkbox', 'combobox', 'menuitem', 'option', 'radio', 'switch', 'tab'];
// Buttons take the space bar by themselves, and text fields keep it.
const CONTROLS = ROLES.map((role) => `div[role="${role}"]`).join();

/** Presses a control by the space bar: the browser itself does so only for Enter. */
function pressBySpace(event: KeyboardEvent): void {
  const control = event.target;
  if (event.key !== ' ' || event.defaultPrevented) return;
  if (!(control instanceof HTMLElement) || !control.matches(CONTROLS)) return;
  event.preventDefault(); // otherwise the page scrolls
  if (!event.repeat) control.click();
}

/** A screen is there at once: what it shows under the finger must not take the second half of a double tap. */
function dropStrayTaps(): void {
  let last: MouseEvent | undefined;
  document.addEventListener(
    'click',
    (event) => {
      const isSecond = event.detail > 1 && last && last.target !== event.target;
      const isSamePlace = Math.hypot(event.clientX - (last?.clientX ?? 0), event.clientY - (last?.clientY ?? 0)) < 10;
      last = event;
      if (!isSecond || !isSamePlace) return;
      event.preventDefault();
      event.stopPropagation();
    },
    true,
  );
}

/** From now on the focus can be seen, the space bar presses controls, and a double tap presses one thing only. */
export function tameBrowserInput(): void {
  document.head.appendChild(document.createElement('style')).textContent = RING + FIELDS;
  document.addEventListener('keydown', pressBySpace);
  dropStrayTaps();
}
