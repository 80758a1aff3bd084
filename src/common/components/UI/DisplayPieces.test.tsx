/*
 * Checks four small display components by what they render and which callbacks they fire. Clicks
 * go through the button role, so the tests also rely on the pressable parts having that role.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DetailGuideCard } from './DetailGuideCard';
import { HistorySearch } from './HistorySearch';
import { SegmentControlBar } from './SegmentControlBar';
import { When } from './When';

// An element given as fallback is shown, while a bare string is expected to render nothing.
test.each([
  [true, undefined, 'Yes'],
  [false, undefined, ''],
  [false, <Text key="no">No</Text>, 'No'],
  [false, 'No', ''],
])('when %s, with the fallback %o', (holds, fallback, text) => {
  const { container } = render(
    <When if={holds} fallback={fallback}>
      <Text>Yes</Text>
    </When>,
  );
  expect(container.textContent).toBe(text);
});

test('a remembered search is removed without being opened', async () => {
  const onRemove = vi.fn();
  const { rerender } = render(<HistorySearch name="Chiang Mai" subName="Thailand" onRemove={onRemove} />);
  expect(screen.getByText('Chiang Mai, Thailand')).toBeTruthy();
  // `getByRole` fails on more than one match, so this also proves that the text is no button when
  // `onPress` is absent.
  await userEvent.click(screen.getByRole('button'));
  expect(onRemove).toHaveBeenCalledTimes(1);
  // An empty second name must leave no trailing comma.
  rerender(<HistorySearch name="Chiang Mai" subName="" />);
  expect(screen.getByText('Chiang Mai')).toBeTruthy();
});

test('a choice is handed back whole', async () => {
  const onSelect = vi.fn();
  const data = [
    { label: 'Mr', value: 0 },
    { label: 'Mrs', value: 1 },
    { label: 'Ms', value: 2, disabled: true },
  ];
  render(<SegmentControlBar data={data} selectedIndex={0} onSelect={onSelect} itemWidth={72} />);
  // With the pointer check off, user-event clicks the disabled item too instead of throwing; the
  // two recorded calls then show that "Ms" did not answer.
  for (const item of screen.getAllByRole('button')) await userEvent.click(item, { pointerEventsCheck: 0 });
  expect(onSelect.mock.calls).toEqual([[data[0]], [data[1]]]);
});

// The expected count stands for both banners and presses: none for an empty address, one of each
// otherwise.
test.each([
  ['', 0],
  ['https://pictures.example/banner.png', 1],
])('the banner of the picture "%s"', async (picture, count) => {
  vi.spyOn(ConfigurationManager, 'get').mockReturnValue(picture);
  const onPress = vi.fn();
  render(<DetailGuideCard onPress={onPress} />);
  const banners = screen.queryAllByRole('button');
  for (const banner of banners) await userEvent.click(banner);
  expect([banners.length, onPress.mock.calls.length]).toEqual([count, count]);
});
