/*
 * Renders the form on a fresh root store, types into two name fields and checks which of them
 * shows its error.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { activitiesLabels } from '../../../models/booking/BookingLabels';
import { BookingPersonForm } from './BookingPersonForm';

test('a name of blanks alone is marked, as it keeps the form from being saved', () => {
  const { party } = RootStore.create().ActivitiesRootStore.bookingStore;
  const { form } = activitiesLabels;
  const navigation = { goBack: () => {}, isFocused: () => true };
  render(
    <BookingPersonForm
      navigation={navigation}
      party={party}
      labels={form}
      heading="Contact"
      settings={{}}
      onSave={() => {}}
    />,
  );
  const write = (label: string, text: string) => {
    const field = screen.getByRole('textbox', { name: label });
    fireEvent.change(field, { target: { value: text } });
    fireEvent.blur(field);
  };
  // Blanks around a real name are let through, which shows that the rule is about names with
  // nothing else in them.
  write(form.firstName.title, ' Mali ');
  write(form.lastName.title, ' ');
  // `getByText` throws when it finds nothing, so this line is a check in itself.
  screen.getByText(form.lastName.error);
  expect(screen.queryByText(form.firstName.error)).toBeNull();
});
