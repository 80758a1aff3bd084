/*
 * Drives the transfer form against started services and checks the receiver's balance, where a
 * missing or doubled transfer shows. `open()` loads the sender's data, adds a receiver and follows
 * a transfer link, so with a valid amount the preview is already open when a test begins. The
 * sender starts with 1000 points and the receiver with 0. The later tests lose the transfer's
 * answer or break the transaction history, from which the store tells whether an unanswered
 * transfer took place.
 */
import { expect, test, vi } from 'vitest';
import { ACTIVITY_TRANSFER_POINTS } from '@/core/constants';
import { loseAnswer } from '../../../../../test/loseAnswer';
import { withPoints } from '../../../../../test/loyalty';
import { startServices } from '../../../../../test/services';

const { world } = await startServices();

async function open(transferPoint?: string) {
  const app = await withPoints(world, 'Transfer');
  const points = app.root.KudoraRootStore;
  const receiver = world.members.add();
  // The balance has to be there before the link is followed, so that amounts are judged against
  // 1000 and not left open.
  await points.setUpProfile();
  await points.Transfer.followLink({ wendoraId: receiver.id, transferPoint });
  return { ...app, points, store: points.Transfer, receiver };
}

test('the amount is judged against the balance', async () => {
  const { store } = await open();
  const judge = (text: string) => {
    store.setTransferPoint(text);
    return `${store.checkPointIsValid}${store.disablePreviewPointTransferButton ? ' off' : ''}`;
  };
  // Empty text reads as 0 and is no error, but it does not switch the button on. "0" passes, and "
  // 1000 " passes because blanks are trimmed and the whole balance may be sent.
  expect(['', '0', ' 1000 '].map(judge)).toEqual(['normal off', 'pass', 'pass']);
  // The set folds four equal results into one, so each text must give "error off": -5 is negative,
  // "12a" and "0x10" are not read as numbers, and 1001 exceeds 1000.
  expect(new Set(['-5', '12a', '0x10', '1001'].map(judge))).toEqual(new Set(['error off']));
  expect(store.errorPointMessage).toBe('จำนวนแต้มที่ต้องการโอนมากกว่าจำนวนแต้มคงเหลือ');
});

test("a link's amount is not called too high before the balance has come", async () => {
  const points = (await withPoints(world, 'Transfer')).root.KudoraRootStore;
  // The balance still reads 0 here, so 1001 would be called too high if the store did not wait for
  // the member's data.
  points.Transfer.setTransferPoint('1001');
  expect(points.Transfer.errorPointMessage).toBe('');
  await points.setUpProfile();
  expect(points.Transfer.checkPointIsValid).toBe('error');
});

test.each(['-500', 'abc'])('a link with the amount %s fills the form and asks for nothing', async (amount) => {
  const { store, toast } = await open(amount);
  expect([store.transferPoint, store.checkPointIsValid, store.previewModal, toast.visible]).toEqual([
    amount,
    'error',
    false,
    false,
  ]);
});

test('one preview pays for one transfer, of what was previewed, and the balance follows', async () => {
  const { store, points, receiver, navigation } = await open('200');
  // Changes the form after the preview of 200; what is sent must remain 200.
  store.setTransferPoint('900');
  // Two presses at once and a third afterwards: the first takes the request away, so the others
  // find nothing to send.
  await Promise.all([store.transferPointToReferrer(), store.transferPointToReferrer()]);
  await store.transferPointToReferrer();
  expect([receiver.points.balance, navigation.pop.mock.calls.length]).toEqual([200, 1]);
  // The reload after a transfer is not awaited by the store, hence the poll for 1000 - 200.
  await expect.poll(() => points.KudoraUI.kudoraBalance).toBe(800);
});

test('a locked transfer waits for the pincode, and closes no other screen', async () => {
  const { store, receiver, lock, screen, navigation } = await open('200');
  const enterPincode = lock(ACTIVITY_TRANSFER_POINTS);
  await store.transferPointToReferrer();
  expect([receiver.points.balance, store.previewModal]).toEqual([0, true]);
  // The member has moved on before entering the pincode: the points still go, but `pop` must not
  // close the screen now on top.
  screen.key = 'another';
  await enterPincode();
  expect([receiver.points.balance, navigation.pop.mock.calls]).toEqual([200, []]);
});

test("a transfer under way takes none of the next member's points", async () => {
  const { store, receiver, signIn } = await open('200');
  const sent = store.transferPointToReferrer();
  // The sheet closes just before the 300 ms pause that precedes the request. Polling every 5 ms
  // finds that gap, so the next member signs in before anything is sent.
  await expect.poll(() => store.previewModal, { interval: 5 }).toBe(false);
  signIn();
  await sent;
  expect([receiver.points.balance, store.wendoraId]).toEqual([0, '']);
});

// Each reply is built by a function because the body of a Response can be read only once. The
// login page answers with status 200, so the status alone must not count as success.
test.each([
  ['a refusal with words', () => Response.json({ message: 'Too many' }, { status: 400 }), 'Too many'],
  ['a refusal without', () => Response.json({}, { status: 500 }), 'kudora:transfer.error.default'],
  ['a Wi-Fi login page', () => new Response('<html>'), 'kudora:transfer.error.default'],
])('%s is told as a failure, and the form stays', async (_, reply, message) => {
  const { store, toast, navigation } = await open('200');
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => reply());
  await store.transferPointToReferrer();
  expect([toast.success, toast.message, store.transferPoint, navigation.pop.mock.calls]).toEqual([
    false,
    message,
    '200',
    [],
  ]);
});

test.each([
  ['comes late', { kind: 'slow', ms: 1500 }],
  ['fails at first', { kind: 'cut' }],
] as const)('a lost answer is cleared up although the look at the transactions before it %s', async (_, fault) => {
  const app = await withPoints(world, 'Transfer');
  const points = app.root.KudoraRootStore;
  const receiver = world.members.add();
  // Set before the link is followed, since the look at the transactions starts with the preview.
  // The member's data is not loaded here: that reads transactions too and could use up the single
  // fault.
  world.faults.push({ path: '/transactions/history', times: 1, ...fault });
  await points.Transfer.followLink({ wendoraId: receiver.id, transferPoint: '200' });
  loseAnswer('/point/transfer');
  await points.Transfer.transferPointToReferrer();
  expect([receiver.points.balance, app.toast.success]).toEqual([200, true]);
});

test('a transfer is not sent while nobody could tell what has become of it', async () => {
  const { store, receiver, toast } = await open();
  // Without a list of earlier transactions a lost answer could not be cleared up later, so the
  // points must stay where they are.
  world.faults.push({ path: '/transactions/history', kind: 'cut' });
  await store.followLink({ wendoraId: receiver.id, transferPoint: '200' });
  await store.transferPointToReferrer();
  expect([receiver.points.balance, toast.success]).toEqual([0, false]);
});

test('a failure reads the balance anew, and a transfer that arrives after it is not made twice', async () => {
  const { store, points, receiver, member, toast } = await open('200');
  // Points earned behind the app's back: a balance of 1500 afterwards proves that the failure led
  // to a fresh read.
  world.loyalty.ledger.write(member, { type: 'EARN', amount: 500 });
  world.faults.push({ path: '/point/transfer', kind: 'cut', times: 1 });
  await store.transferPointToReferrer();
  expect(toast.success).toBe(false);
  await expect.poll(() => points.KudoraUI.kudoraBalance).toBe(1500);
  // Plays the first request arriving late, on the sender's side only. The next press must
  // recognise this row and report success without sending, which is why the receiver still has 0.
  world.loyalty.ledger.write(member, { type: 'TRANSFER', amount: -200 });
  await store.getPreviewPointTransfer();
  await store.transferPointToReferrer();
  expect([receiver.points.balance, toast.success]).toEqual([0, true]);
});

test.each([
  ['at once', 0],
  ['at the next press, if the line stays down', 1],
])('a transfer whose answer was lost is made once, and told as a success: %s', async (_, cuts) => {
  const { store, receiver, toast } = await open('200');
  loseAnswer('/point/transfer');
  // With the history cut as well, the first press cannot tell what happened and reports a failure.
  // The second press finds the transfer and must not repeat it: 200, not 400.
  if (cuts) world.faults.push({ path: '/transactions/history', kind: 'cut', times: cuts });
  await store.transferPointToReferrer();
  expect(toast.success).toBe(!cuts);
  if (cuts) {
    await store.getPreviewPointTransfer();
    await store.transferPointToReferrer();
  }
  expect([receiver.points.balance, toast.success]).toEqual([200, true]);
  // Once a transfer is settled, the same amount to the same member is a new one and has to go
  // through: 200 + 200.
  await store.getPreviewPointTransfer();
  await store.transferPointToReferrer();
  expect(receiver.points.balance).toBe(400);
});
