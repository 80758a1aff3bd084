import { type CSSProperties, useLayoutEffect, useRef } from 'react';
import { screenFocus } from '../screen/screenFocus';
import type { TopWindowProps } from './TopWindow.types';

/** What had the focus before the first of the windows opened. */
let before: Element | null = null;
const isAnyOpen = () => document.querySelector('dialog[open]') !== null;

/** The browser closes a dialog by Escape, and the windows below listen for the same key. */
function keepEscape(event: KeyboardEvent): void {
  if (event.key !== 'Escape') return;
  event.preventDefault();
  event.stopPropagation();
}

function open(dialog: HTMLDialogElement): () => void {
  if (!isAnyOpen()) before = document.activeElement;
  if (dialog.showModal) dialog.showModal();
  else dialog.setAttribute('open', '');
  dialog.focus(); // the window, not its first button: an Enter meant for the page below must not press it
  const closing = new AbortController();
  for (const type of ['keydown', 'keyup'] as const)
    document.addEventListener(type, (event) => keepEscape(event), { capture: true, signal: closing.signal });
  return () => {
    closing.abort();
    dialog.close?.();
    dialog.removeAttribute('open');
    if (isAnyOpen()) return;
    if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    screenFocus.regain(); // it may be gone, as the button of a sheet that has closed
  };
}

/** Lies over the whole page, open modal windows included, for as long as it is drawn. Escape does not close it. */
export function TopWindow({ isAlert, label, labelledBy, children }: TopWindowProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  useLayoutEffect(() => (dialog.current ? open(dialog.current) : undefined), []);
  return (
    <dialog
      ref={dialog}
      role={isAlert ? 'alertdialog' : undefined}
      aria-label={label}
      aria-labelledby={labelledBy}
      tabIndex={-1}
      closedby="none"
      onCancel={(event) => event.preventDefault()}
      style={wholePage}
    >
      <style>{noBackdrop}</style>
      {children}
    </dialog>
  );
}

const noBackdrop = 'dialog::backdrop { background: none }';

const wholePage: CSSProperties = {
  position: 'fixed',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  margin: 0,
  padding: 0,
  border: 0,
  outline: 'none',
  overflow: 'hidden',
  background: 'none',
};
