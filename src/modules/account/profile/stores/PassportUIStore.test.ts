/*
 * Tests the passport photo stores against a simulated service whose state, the world, can be read
 * and made to fail. Each test signs in anew, acts through a store and then compares the store with
 * what the service holds. The services start once for all the tests, so what a test leaves in them
 * has to be cleared before the next.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthManager } from '@/core/auth/AuthManager';
import { startServices } from '../../../../../test/services';
import { signedIn } from '../../../../../test/signedIn';

const { world } = await startServices();
let app: Awaited<ReturnType<typeof signedIn>>;
beforeEach(async () => {
  // Emptied in place, because the services share this very array.
  world.faults.length = 0;
  app = await signedIn(world);
});
const picture = 'data:image/png;base64,iVBORw0KGgo=';

test('a new photo of the own passport is shown; a refused one leaves the photo', async () => {
  const store = app.root.AccountProfileStore.PassportUIStore;
  store.modalPictureVisible = true;
  await store.uploadPassportPhoto(picture, app.held);
  const { url, _id } = app.member.person.image_passport!;
  expect(store).toMatchObject({ passportPhoto: url, passportPhotoID: _id, modalPictureVisible: false });
  // Makes the next upload fail, to show that the store keeps the url of the first one.
  world.faults.push({ path: '/upload', kind: 'refused' });
  await store.uploadPassportPhoto(picture, app.held);
  expect(store.passportPhoto).toBe(url);
});

test("a family member's photo is theirs, and its removal never reaches the member's own", async () => {
  // The member gets a photo first, so that a removal gone astray would have something to delete.
  await app.held.updateImagePassport(picture);
  const store = app.root.AccountProfileStore.PassportFamilyUIStore;
  const remove = vi.spyOn(app.held, 'deleteImagePassport');
  // Selects a family member who has no photo yet; the removal must then answer false rather than
  // fall back on the member's.
  app.held.selectFamilyId = app.held.profileFamily[0]?.id ?? undefined;
  store.removePassportPhoto(app.alert, app.held);
  // The removal waits for an answer to the alert, and the second action is the one that carries it
  // out.
  await app.alert.actions?.[1]?.onPress();
  expect(await remove.mock.results[0]?.value).toBe(false);

  await store.uploadPassportPhoto(picture, app.held);
  // The list is loaded again, so that the selected person has the new photo before the store reads
  // it.
  await app.held.setUpFamilyList();
  store.getPassportPhoto(app.held);
  expect(store.passportPhotoID).toBe(app.member.family[0]?.image_passport?._id);
  store.removePassportPhoto(app.alert, app.held);
  await app.alert.actions?.[1]?.onPress();
  // Pressing does not guarantee that the deletion is done, so the promise caught by the spy is
  // awaited before the check.
  await remove.mock.results[1]?.value;
  expect(app.member.person.image_passport).not.toBeNull();
});

test('a second call keeps the button for five seconds more', () => {
  vi.useFakeTimers();
  const store = app.root.AccountProfileStore.PassportUIStore;
  store.showButton();
  vi.advanceTimersByTime(3000);
  store.showButton();
  // The first timer would have fired 2000 ms after the second call. At 4999 ms the button is still
  // there, and one more millisecond hides it.
  vi.advanceTimersByTime(4999);
  expect(store.buttonVisible).toBe(true);
  vi.advanceTimersByTime(1);
  expect(store.buttonVisible).toBe(false);
  vi.useRealTimers();
});

test('the photo goes with its passport, and with its member', async () => {
  const store = app.root.AccountProfileStore.PassportUIStore;
  await store.uploadPassportPhoto(picture, app.held);
  await app.held.deletePersonalPassport();
  // The store copies the profile only when asked, so it has to be asked again after the passport
  // is gone.
  await store.getPassportPhoto(app.held);
  expect(app.member.person.image_passport).toBeNull();
  expect(store).toMatchObject({ passportPhoto: '', passportPhotoID: '' });

  await app.held.setupProfile();
  // Gives the member a passport again, borrowed from a family member, before the second upload.
  app.member.person.passport = app.member.family[0]!.passport;
  store.passportFile = { uri: picture };
  await store.uploadPassportPhoto(picture, app.held);
  expect(store.passportPhoto).not.toBe('');
  // Signing out must empty the store by itself, with no call to it.
  AuthManager.clear();
  expect(store).toMatchObject({ passportPhoto: '', passportPhotoID: '', passportFile: { uri: '' } });
});
