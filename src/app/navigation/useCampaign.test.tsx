import { act, render, screen } from '@testing-library/react';
import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { setRootStore } from '@/core/rootStore';
import { Campaign, CampaignManager } from '@/modules/promotion/campaign/CampaignManager';
import type { RootStore } from '../RootStore';
import { useCampaign } from './useCampaign';

const AuthStore = observable({ isAuthenticated: false });
const ProfileStore = observable({ profileInfo: undefined as { campaign_code: string[] } | undefined });
const navigate = vi.fn();

const Screen = observer(function Screen() {
  const { campaign, isShown } = useCampaign();
  return isShown ? campaign?.campaignCode : 'nothing';
});

beforeEach(() => {
  vi.useFakeTimers();
  navigate.mockClear();
  DeeplinkManager.navigation = { ...DeeplinkManager.navigation, navigate };
  setRootStore({ AuthStore, ProfileStore } as unknown as RootStore);
});

/** Draws the main flow for a member with these codes; each code has its campaign. */
function open(mode: string | undefined, ...codes: string[]) {
  vi.spyOn(ConfigurationManager, 'get').mockImplementation((key) =>
    key === 'campaign.display.mode' ? mode : undefined,
  );
  CampaignManager.campaigns = codes.map((code) => new Campaign({ campaign_code: code }));
  AuthStore.isAuthenticated = true;
  ProfileStore.profileInfo = { campaign_code: codes };
  render(<Screen />);
}
/**
 * The hook starts its timer after a promise resolves, so the clock has to advance in the async
 * way, which lets promises settle in between.
 */
const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
const isOffered = async (code: string) => Boolean(await CampaignManager.checkCampaignCode(code));

test.each([
  ['MODAL', 'A', 'A', 0, false],
  ['REFERRAL_SCREEN', 'B', 'nothing', 1, false],
  [undefined, 'C', 'nothing', 0, true],
])('in the mode %s', async (mode, code, shown, visits, isStillOffered) => {
  // 'OLD' comes first in the list and must stay untouched: the hook takes the last code.
  open(mode, 'OLD', code);
  await pass(699);
  expect(screen.getByText('nothing')).toBeTruthy();
  await pass(1);
  expect(screen.getByText(shown)).toBeTruthy();
  expect(navigate.mock.calls).toEqual(Array(visits).fill(['ReferralScreen']));
  // A presented campaign is no longer offered, while one that met no known mode still is, because
  // nothing was saved for it.
  expect([await isOffered(code), await isOffered('OLD')]).toEqual([isStillOffered, true]);
});

test('a profile that is loaded again leaves the open campaign alone', async () => {
  open('MODAL', 'D');
  await pass(700);
  await act(async () => {
    // The new object holds an equal code, so the effect must not run again. A second check would
    // no longer find the presented campaign, and 'D' would vanish.
    ProfileStore.profileInfo = { campaign_code: ['D'] };
  });
  await pass(700);
  expect(screen.getByText('D')).toBeTruthy();
});

test('who signs out meanwhile sees nothing, and the next to sign in does', async () => {
  open('MODAL', 'E');
  await pass(500);
  await act(async () => {
    // This comes 200 ms before the campaign is due. Since it was never presented, it is still
    // offered after the next sign-in, with the full delay.
    AuthStore.isAuthenticated = false;
  });
  await pass(700);
  expect(screen.getByText('nothing')).toBeTruthy();
  await act(async () => {
    AuthStore.isAuthenticated = true;
  });
  await pass(700);
  expect(screen.getByText('E')).toBeTruthy();
});
