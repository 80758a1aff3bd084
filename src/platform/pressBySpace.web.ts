const ROLES = ['checkbox', 'combobox', 'menuitem', 'option', 'radio', 'switch', 'tab'];
// Buttons take the key by themselves, and text fields keep it.
const CONTROLS = ROLES.map((role) => `div[role="${role}"]`).join();

/** From now on the space bar presses whatever control has the focus; by itself only Enter would. */
export function pressBySpace(): void {
  document.addEventListener('keydown', (event) => {
    const control = event.target;
    if (event.key !== ' ' || event.defaultPrevented) return;
    if (!(control instanceof HTMLElement) || !control.matches(CONTROLS)) return;
    event.preventDefault(); // or the page scrolls
    if (!event.repeat) control.click();
  });
}
