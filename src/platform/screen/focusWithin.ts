import { TextInput } from 'react-native';

/** A view as React Native hands it out. */
interface NativeView {
  readonly children: Iterable<NativeView>;
  focus(): void;
}

const focusInput = (view: NativeView): boolean =>
  [...view.children].some((child) => {
    child.focus(); // text fields alone take it
    return TextInput.State.currentlyFocusedInput() === (child as unknown) || focusInput(child);
  });

/** Gives the focus to the field in a view. On a phone only a text field has one. */
export function focusWithin(view: unknown): void {
  focusInput(view as NativeView);
}
