const ROLES = ['checkbox', 'combobox', 'menuitem', 'option', 'radio', 'switch', 'tab'];
// Buttons take the space bar by themselves, and text fields keep it.
const CONTROLS = ROLES.map((role) => `div[role="${role}"]`).join();

// A ring that can be seen on white and on the main colour alike. A control with a look of its own keeps it.
const RING = ':where(:focus-visible) { outline: 2px solid #1A34A3; outline-offset: 1px }';

/** From now on the focus can be seen, and the space bar presses whatever control has it; by itself only Enter would. */
export function easeKeyboardUse(): void {
  document.head.appendChild(document.createElement('style')).textContent = RING;
  document.addEventListener('keydown', (event) => {
    const control = event.target;
    if (event.key !== ' ' || event.defaultPrevented) return;
    if (!(control instanceof HTMLElement) || !control.matches(CONTROLS)) return;
    event.preventDefault(); // or the page scrolls
    if (!event.repeat) control.click();
  });
}
