/*
 * Sets the debug switch to several values through a spy and checks that a message gets through for
 * the text '1' alone, not for 'true'.
 */
import { expect, test, vi } from 'vitest';
import { tell } from '@/platform/screen/alert';
import { ConfigurationManager } from '../config/ConfigurationManager';
import { DebugManager } from './DebugManager';

vi.mock('@/platform/screen/alert', () => ({ tell: vi.fn() }));

test.each([undefined, '0', 'true', '1'])('messages for the makers with the switch at %s', (value) => {
  vi.mocked(tell).mockClear();
  vi.spyOn(ConfigurationManager, 'get').mockReturnValue(value);
  DebugManager.alert('hello');
  expect(vi.mocked(tell).mock.calls).toEqual(value === '1' ? [['hello']] : []);
});
