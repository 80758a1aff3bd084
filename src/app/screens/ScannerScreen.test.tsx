/*
 * Replaces the camera with a stub and spies on DeeplinkManager.parse, so a test decides which
 * codes come into sight and sees which links are followed. The first test checks the pause between
 * codes, the table below it the way through a saved picture.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { beforeEach, expect, type MockInstance, test, vi } from 'vitest';
import { ImageManager } from '@/common/assets/ImageManager';
import { createStack } from '@/common/functions/createStack';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { type Code, readCodes } from '@/platform/views/Camera';
import { ScannerScreen } from './ScannerScreen';

/**
 * The stub stores its onCode here on each render, so calling see stands for the camera reporting a
 * code.
 */
let see: (code: Partial<Code>) => void;
vi.mock('@/platform/views/Camera', () => ({
  readCodes: vi.fn(),
  Camera: ({ onCode }: { onCode: typeof see }) => {
    see = onCode;
    return null;
  },
}));

const Stack = createStack();
let parse: MockInstance<typeof DeeplinkManager.parse>;
beforeEach(() => {
  vi.useFakeTimers();
  parse = vi.spyOn(DeeplinkManager, 'parse').mockResolvedValue();
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Scanner" component={ScannerScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

test('a code in sight is followed once, and again only after a pause that starts when its link is done', async () => {
  // The first parse stays pending until finish is called, which stands for a link that takes long
  // to open.
  let finish = () => {};
  parse.mockReturnValueOnce(
    new Promise((done) => {
      finish = done;
    }),
  );
  // The empty code must not use up the turn: the one after it is followed, and only the third is
  // dropped.
  see({ data: '' });
  see({ data: 'app://deals' });
  see({ data: 'app://other' });
  // Far more than the pause goes by, yet the next code is still dropped, since the link is not
  // done.
  await wait(5000);
  see({ data: 'app://deals' });
  expect(parse.mock.calls).toEqual([['app://deals', true]]);
  finish();
  // The pause of 1000 ms runs from finish, so a code at 999 ms is dropped and one at 1000 ms is
  // followed.
  await wait(999);
  see({ data: 'app://deals' });
  expect(parse).toHaveBeenCalledOnce();
  await wait(1);
  see({ data: 'app://deals' });
  expect(parse).toHaveBeenCalledTimes(2);
});

test.each([
  ['the first code of a picked picture is followed', 'file:1', [{ data: 'app://a' }, { data: 'app://b' }], 1],
  ['a picture without a code does nothing', 'file:1', [], 0],
  ['nothing was picked', null, [], 0],
])('%s', async (_case, picked, codes, calls) => {
  vi.spyOn(ImageManager, 'choosePhotoFromLibrary').mockResolvedValue(picked);
  vi.mocked(readCodes).mockResolvedValue(codes as Code[]);
  screen.getByRole('button', { name: 'camera.gallery' }).click();
  // Moving time by 0 ms lets the promises of picking, reading and following settle.
  await wait(0);
  expect(parse).toHaveBeenCalledTimes(calls);
  if (calls) expect(parse).toHaveBeenCalledWith('app://a', true);
});
