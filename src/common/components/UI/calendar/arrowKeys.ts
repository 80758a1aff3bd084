import { type KeyDownEvent, Platform } from 'react-native';
import { dayKey } from './days';

const STEPS: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 };
const FARTHEST = 40;

/** Leads to the next day that can be pressed, a day or a week further on. Days are found by their test ids. */
function moveFocus(event: KeyDownEvent): void {
  const step = STEPS[event.nativeEvent.key];
  const grid = event.currentTarget as unknown as HTMLElement;
  const [month, date, year] = ((event.target as unknown as HTMLElement).dataset.testid ?? '').split('-').map(Number);
  if (!step || !year || !month || !date) return;
  event.preventDefault();
  for (let steps = 1; steps <= FARTHEST; steps++) {
    const key = dayKey(new Date(year, month - 1, date + steps * step));
    const day = grid.querySelector<HTMLElement>(`[data-testid="${key}"]:not([aria-disabled="true"])`);
    if (!day) continue;
    day.focus();
    return;
  }
}

/** Props for the view that holds the days of a calendar: in a browser the arrow keys lead from day to day. */
export const arrowKeys = Platform.OS === 'web' ? { onKeyDown: moveFocus } : undefined;
