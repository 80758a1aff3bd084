/*
 * Checks where the app meets the phone: requests, the native files of a build, pushes, web pages,
 * photos, sign-in and sheets. The phone's side is played by mocks, by a small local server or by
 * Expo's command line, and each test looks at what reaches that side or comes back from it. Most
 * expectations depend on `Platform.OS`, as the two phones need different treatment for the same
 * result. Spies and mocks are shared by the tests of the file, so counts and last calls hold only
 * in the order in which things run.
 */
import { execFileSync } from 'node:child_process';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, jest, test } from '@jest/globals';
import { NavigationContext } from '@react-navigation/native';
import { render, screen, waitFor } from '@testing-library/react-native/pure';
import * as Notifications from 'expo-notifications';
import * as WebBrowser from 'expo-web-browser';
import { type ComponentProps, createElement } from 'react';
import { Linking, Platform } from 'react-native';
import { createOnShouldStartLoadWithRequest } from 'react-native-webview/lib/WebViewShared';
import type { RootStore } from '@/app/RootStore';
import { APIManager } from '@/core/network/APIManager';
import { ContentAPIRequest } from '@/core/network/ContentAPIRequest';
import { setRootStore } from '@/core/rootStore';
import { RedeemDetailModal } from '@/modules/loyalty/points/components/redeem/RedeemDetailModal';
import { RedeemDetail } from '@/modules/loyalty/points/models/RedeemDetail';
import { SocialSignin } from '@/modules/memberAccount/managers/SocialSignin';
import { push } from '@/platform/device/push';
import type { PushResponse } from '@/platform/device/push.types';
import { newPhoto } from '@/platform/photos/newPhoto';
import { photoAlbum } from '@/platform/photos/photoAlbum';
import { photos } from '@/platform/photos/photos';
import { PostedPage } from '@/platform/views/PostedPage';
import { Web } from '@/platform/views/Web';
import { tap, windows } from './phone';

// Jest lifts these mocks above the imports, so the photo modules imported at the top already get
// them.
jest.mock('expo-image-picker', () => {
  // Library and camera answer at once with the same picture, so any delay in the test of photos
  // comes from the app's own code.
  const pick = async () => ({ assets: [{ uri: 'file:///a.jpg', width: 4, height: 3 }] });
  return { launchImageLibraryAsync: pick, launchCameraAsync: pick };
});
jest.mock('expo-file-system/legacy', () => ({
  documentDirectory: 'file:///',
  // Claims success without any network and gives back the target path it was handed.
  downloadAsync: async (_address: string, uri: string) => ({ status: 200, uri }),
}));
jest.mock('expo-media-library', () => ({
  Asset: { create: jest.fn(async (uri: string) => ({ uri })) },
  Album: { get: jest.fn(), create: jest.fn() },
}));

test('a query arrives as it was meant, and only a member’s keeps Android from storing the reply', async () => {
  const stored: unknown[] = [];
  // Notes the caching header of each request and echoes its address, so the reply itself shows how
  // the query was written.
  const service = createServer(({ url, headers }, reply) => {
    stored.push(headers['cache-control']);
    reply.end(url);
  });
  // Port 0 lets the system choose a free one, which is known only once the server listens.
  await new Promise<void>((listening) => service.listen(0, '127.0.0.1', listening));
  const { port } = service.address() as AddressInfo;
  class Request extends ContentAPIRequest {
    /**
     * The address already has a query of its own, which must survive when `makeQuery` adds to it.
     */
    url = `http://127.0.0.1:${port}/banners?filters[type]=car`;
    override makeQuery = () => ({ populate: 'icon,Content', sort: ['order:asc'], name: 'ก [1]' });
  }
  const { data } = await APIManager.fetch(new Request());
  // The property set on the instance hides the method of the class, and the `Authorization` header
  // makes this a member's request.
  await APIManager.fetch(Object.assign(new Request(), { makeHeader: () => ({ Authorization: 'token' }) }));
  expect(stored).toEqual([undefined, Platform.OS === 'android' ? 'no-store' : undefined]);
  service.close();
  // Cuts away all before the query and decodes the rest, so the test does not care how brackets or
  // Thai letters were escaped. The list becomes `sort[0]`, while the comma in `populate` does not
  // split it.
  const query = new URLSearchParams(String(data).replace(/.*\?/, ''));
  expect(Object.fromEntries(query)).toEqual({
    'filters[type]': 'car',
    populate: 'icon,Content',
    'sort[0]': 'order:asc',
    name: 'ก [1]',
  });
});

/** What a build writes into the phones' own files. */
function nativeFiles(settings: Record<string, string> = {}) {
  // The settings come last and so win over the environment of the test run.
  const env = { ...process.env, ...settings };
  const command = ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json'];
  // Introspection works out the native settings without writing a native project. It runs in a
  // process of its own, so each call reads the environment afresh, and a failing command throws.
  const { android, ios } = JSON.parse(execFileSync(process.execPath, command, { env, encoding: 'utf8' }))._internal
    .modResults;
  return { application: android.manifest.manifest.application[0], infoPlist: ios.infoPlist };
}

// `%j` puts the key in quotes in the test's name. Without a key the iPhone's entry must be absent,
// while Android's must be there with 'none'.
test.each(['', 'a-key'])('a build with the maps key %j', (key) => {
  const { application, infoPlist } = nativeFiles({ EXPO_PUBLIC_MAPS_KEY: key });
  // Android ends an app without an entry at its first map. An iPhone has maps of its own.
  if (Platform.OS === 'ios') expect(infoPlist.GMSApiKey).toBe(key || undefined);
  else
    expect(application['meta-data']).toContainEqual({
      $: { 'android:name': 'com.google.android.geo.API_KEY', 'android:value': key || 'none' },
    });
});

test('an Android phone in Arabic lays the app out from the left as well; an iPhone may tell that it opens its links', () => {
  const { application, infoPlist } = nativeFiles();
  // Values in a manifest are strings, hence 'false' in quotes.
  expect(application.$).toMatchObject({ 'android:supportsRtl': 'false' });
  // iOS answers whether a link can be opened only for the schemes listed here.
  expect(infoPlist.LSApplicationQueriesSchemes).toContain('vovazuzodizov');
});

test('a push brings its link along, wherever the phone puts it', () => {
  const link = { deeplink: 'vovazuzodizov://flight' };
  const shown = { title: 'Sale', body: 'Today' };
  // The same link lies in the trigger's payload on an iPhone, where `data` is null, and in `data`
  // on Android.
  const request =
    Platform.OS === 'ios'
      ? { content: { ...shown, data: null }, trigger: { type: 'push', payload: { aps: {}, ...link } } }
      : { content: { ...shown, data: link }, trigger: { type: 'push', remoteMessage: {} } };
  const notification = { date: 0, request: { identifier: '1', ...request } } as unknown as Notifications.Notification;
  const [tapped, received] = [jest.fn<(response: PushResponse) => void>(), jest.fn()];
  push.onTapped(tapped);
  push.onReceived(received);
  // Calls the listener that `push.onTapped` has just registered. Had it registered none, nothing
  // would be called here and the expectation below would fail.
  jest.mocked(Notifications.addNotificationResponseReceivedListener).mock.lastCall?.[0]({
    notification,
    actionIdentifier: '',
  });
  jest.mocked(Notifications.addNotificationReceivedListener).mock.lastCall?.[0](notification);
  // Whatever its source, the link must end up in `data`; other fields beside it are allowed.
  const heard = { request: { content: { ...shown, data: expect.objectContaining(link) } } };
  expect(tapped.mock.lastCall?.[0]).toMatchObject({ notification: heard });
  expect(received.mock.lastCall?.[0]).toMatchObject(heard);
});

// The last column has three answers: true loads the address in the page, false hands it to the
// phone, and undefined does neither.
test.each([
  ['https://a.example/', true],
  ['about:srcdoc', true],
  ['tel:021234567', false],
  ['sms:021234567', false],
  ['mailto:a@a.example', false],
  ['javascript:alert(1)', undefined],
])('a link on a page: %s', async (url, isShown) => {
  // Android says no to every scheme that the manifest does not list.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(Platform.OS === 'ios');
  // The spy outlives a row, so without the reset the calls of earlier rows would count here as
  // well.
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue();
  const load = jest.fn();
  const { unmount } = await render(createElement(Web, { uri: 'https://a.example/' }));
  const view = screen.container.queryAll(({ type }) => type === 'WebView')[0]!.props;
  // Builds the decision as the web view's own library does, from the whitelist and the callback
  // that `Web` passes. `load` then receives the verdict, the address and the lock.
  const ask = createOnShouldStartLoadWithRequest(load, view.originWhitelist, view.onShouldStartLoadWithRequest);
  ask({ nativeEvent: { url, lockIdentifier: 1 } } as Parameters<typeof ask>[0]);
  // One turn of the event loop lets pending promises finish, as the link may be opened only after
  // one.
  await new Promise((next) => setTimeout(next));
  expect(load).toHaveBeenCalledWith(isShown === true, url, 1);
  expect(open.mock.calls).toEqual(isShown === false ? [[url]] : []);
  await unmount();
});

test.each([
  ['an address', () => Web({ uri: 'https://a.example/' })],
  ['a form', () => PostedPage({ action: 'https://a.example/', body: '', onLoad() {}, onAddress() {}, callbacks: [] })],
])('the page of %s does not learn where the traveller is, as it would by itself on Android', async (_what, page) => {
  // The row's function is itself the component, so hooks inside `Web` or `PostedPage` run as its
  // own.
  const { unmount } = await render(createElement(page));
  // Asks for an explicit false; a prop left out would be undefined and fail.
  expect(screen.container.queryAll(({ type }) => type === 'WebView')[0]!.props.geolocationEnabled).toBe(false);
  await unmount();
});

test.each([
  ['picked', () => photos.pick({ editing: false, several: false })],
  ['taken', () => newPhoto.take({ editing: false })],
])('a photo is %s once the window that it comes from has gone', async (_way, choose) => {
  // Must come before `choose`, or the wait inside it would run on the real clock.
  jest.useFakeTimers();
  const isChosen = jest.fn();
  const choosing = choose().then(isChosen);
  await jest.advanceTimersByTimeAsync(500); // iOS is still sliding it away
  expect(isChosen).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 0 : 1);
  // This makes 700 ms in all. The iPhone's wait must end after 500 ms and by now, since with the
  // clock standing still the next line would never finish.
  await jest.advanceTimersByTimeAsync(200);
  await choosing;
  jest.useRealTimers();
});

test('Google asks who signs in, also where its page still knows the last one', async () => {
  // Cancelling ends the sign-in without a token, but the address handed to the browser can still
  // be read from the spy.
  const open = jest.spyOn(WebBrowser, 'openAuthSessionAsync').mockResolvedValue({ type: 'cancel' } as never);
  expect(await SocialSignin.askToken('google')).toBeUndefined();
  expect(new URL(open.mock.lastCall![0]).searchParams.get('prompt')).toBe('select_account');
});

test('a picture is saved also where the phone shows the app no albums', async () => {
  const { Album } = jest.requireMock<{ Album: { get: jest.Mock<() => Promise<object | null>>; create: jest.Mock } }>(
    'expo-media-library',
  );
  const save = () => photoAlbum.download('https://a.example/sea.jpg', 'sea.jpg', 'WENDORA');
  // First no album is found, so one must be made. In the second round the search itself fails, and
  // the picture must still be reported as saved.
  Album.get.mockResolvedValueOnce(null);
  expect(await save()).toBe(true);
  expect(Album.create).toHaveBeenCalledTimes(1);
  Album.get.mockRejectedValueOnce(new Error('Limited access'));
  expect(await save()).toBe(true);
});

test('a code’s sheet leaves after the one in which it was used', async () => {
  const complain = jest.spyOn(console, 'error').mockImplementation(() => {});
  // Calls `onStart` at once, so the code counts as used as soon as it is confirmed.
  const Redeem = { spendCode: async (_code: string, { onStart }: { onStart: () => void }) => onStart() };
  setRootStore({ KudoraRootStore: { Redeem, KudoraUI: { kudoraBalance: 1000 } } } as unknown as RootStore);
  const navigation = { isFocused: () => true, addListener: () => () => {} } as never;
  const sheet = (visible: boolean): ComponentProps<typeof RedeemDetailModal> => ({
    model: new RedeemDetail({}, 'WELCOME'),
    visible,
    // Draws the sheet again as hidden, as a parent holding that state would. `rerender` is defined
    // only below, which works because nothing closes before the first draw.
    onClose: () => void rerender(draw(false)),
    navigation,
  });
  const draw = (visible: boolean) =>
    createElement(NavigationContext, { value: navigation }, createElement(RedeemDetailModal, sheet(visible)));
  const { rerender, unmount } = await render(draw(true));
  await tap('kudora.redeem.button.redeemnow');
  await tap('kudora.button.checkout');
  await waitFor(() => expect(windows()).toHaveLength(0));
  // Only complaints that mention a window count here; other errors are silenced by the spy and
  // ignored.
  expect(complain.mock.calls.filter(([words]) => /window/.test(String(words)))).toEqual([]);
  await unmount();
});
