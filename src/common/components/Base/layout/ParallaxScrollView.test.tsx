/*
 * Scrolls the web form of `ParallaxScrollView` to chosen offsets and reads what its fixed header
 * shows and which changes its callback hears.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { ParallaxScrollView } from './ParallaxScrollView';

test('the header counts as hidden once only its sticky part is left, and each change is told once', () => {
  vi.useFakeTimers();
  const onChange = vi.fn();
  render(
    <ParallaxScrollView
      testID="page"
      headerHeight={270}
      stickyHeaderHeight={100}
      renderFixedHeader={(isVisible) => <Text role="heading">{isVisible ? 'white' : 'blue'}</Text>}
      onChangeHeaderVisibility={onChange}
    />,
  );
  const page = screen.getByTestId('page');
  // The view ignores scroll events of zero width, which a DOM without layout would report.
  Object.defineProperty(page, 'offsetWidth', { value: 390 });
  // The header is hidden from 270 - 100 = 170 on, so 169 still shows it; going on to 400 changes
  // nothing and makes no call.
  const seen = [169, 170, 400, 169].map((y) => {
    page.scrollTop = y;
    fireEvent.scroll(page);
    act(() => void vi.advanceTimersByTime(500));
    return screen.getByRole('heading').textContent;
  });
  expect(seen).toEqual(['white', 'blue', 'blue', 'white']);
  expect(onChange.mock.calls).toEqual([[false], [true]]);
});
