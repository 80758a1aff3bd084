/*
 * Changes the member's photo through the store against the started services, once with success,
 * once with a failing reload and once refused by the service.
 */
import { expect, test, vi } from 'vitest';
import { startServices } from '../../../../../test/services';
import { signedIn } from '../../../../../test/signedIn';
import { ProfileManager } from '../../managers/ProfileManager';

const { world } = await startServices();
const picture = 'data:image/png;base64,iVBORw0KGgo=';

test('a new photo shows at once; a reload that fails after it signs nobody out', async () => {
  const { root, held, member } = await signedIn(world);
  const { MainPageStore: store } = root.AccountProfileStore;
  expect(await store.updateImageProfile(picture)).toBe(true);
  expect(held.profileInfo?.personal.imageProfile.url).toBe(member.person.image_profile?.url);

  // Both stubs last for one call. As the save is answered here without a load, the rejection is
  // left for the reload that follows it.
  vi.spyOn(held, 'updateImageProfile').mockResolvedValueOnce(true);
  vi.spyOn(ProfileManager, 'getProfile').mockRejectedValueOnce(new Error('offline'));
  expect([await store.updateImageProfile(picture), root.AuthStore.isAuthenticated]).toEqual([true, true]);

  world.faults.push({ path: '/upload', kind: 'refused' });
  expect(await store.updateImageProfile(picture)).toBe(false);
});
