/*
 * Renders the room detail screen with a room built by ModelRoomDetail from raw data, then checks
 * which texts appear, which stay away and what a tap on a photo does. Only a route is passed, as
 * the screen takes nothing else.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { Translations } from '@/core/locale/Translations';
import { readLabels } from '../../../../../sandbox/content/labels.ts';
import { ModelRoomDetail } from '../../models/roomDetail/ModelRoomDetail';
import { RoomDetailScreen } from './RoomDetailScreen';

/**
 * BATH is given a label in the test and UNNAMED is not, so Shower must appear and Kettle must not.
 */
const room = {
  roomName: 'Garden room',
  roomImage: ['/a', '/b'],
  facilityActivityRoom: [
    { headerKey: 'BATH', items: [{ key: 'Shower' }] },
    { headerKey: 'UNNAMED', items: [{ key: 'Kettle' }] },
  ],
  ratePlan: [{ sellPrice: 2000, maxPerson: 3, cancellationPolicies: [{ amount: 500, from: '2099-05-03T12:00' }] }],
};
/**
 * Two equal times must read as one, "From 14.00", while 10 and 20 read as a range. The
 * POLICY_PAYMENT entry must stay hidden.
 */
const policy = [
  { type: 'RECEPTION', key: 'PROPERTY.POLICY_RECEPTION_SERVICES.CHECK_IN', value1: '14:00:00', value2: '14:00:00' },
  { type: 'RECEPTION', key: 'AGES', value1: 10, value2: 20 },
  { type: 'POLICY_PAYMENT', key: 'CARD', value1: 'not shown' },
];

test('a room tells its tags, what cancelling costs, the rules and the facilities that have a name', async () => {
  const { ModalStore } = RootStore.create();
  const resources = { ...Object.fromEntries(readLabels().map(({ key, en }) => [key, en])), BATH: 'Bathroom' };
  Translations.addResource({ lng: 'en', ns: 'translation', resources });
  const detail = new ModelRoomDetail({ data: { currency: 'thb', roomDetail: [room], policy } });
  const params = { modelRoom: detail.roomDetail[0]!, hotelPolicy: detail.policy };
  render(<RoomDetailScreen route={{ key: 'room', name: 'RoomDetail', params }} />);

  // maxPerson 3 gives "Sleeps 3", and 500 with the currency thb gives "THB500". getByText throws
  // on a missing text, so it needs no expect.
  const texts = ['Sleeps 3', /^Before 3 May 2099, at 12:00/, 'THB500 cancellation fee', 'From 14.00', '10 - 20'];
  for (const text of [...texts, 'Shower', '1/2']) screen.getByText(text);
  for (const text of ['not shown', 'Kettle']) expect(screen.queryByText(text)).toBeNull();

  // The modal must receive both pictures in their order, not just the pressed one.
  await userEvent.click(screen.getByRole('button', { name: 'Photo 1 of 2' }));
  expect(ModalStore).toMatchObject({ visibleImageModal: true, ImageArray: [{ imageUrl: '/a' }, { imageUrl: '/b' }] });
});
