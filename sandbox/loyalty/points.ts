/*
 * Serves the conversion rate, a member's ledger rows page by page and transfers of points between
 * members, and has a sandbox route that sets a member's figures. Preview and transfer both start
 * with `checkTransfer`, so they refuse the same calls for the same reasons, and only the transfer
 * writes. No code here assigns a balance: a change of points goes to the shared ledger as a row.
 * Descriptions are stored with both languages in one text, and the history picks the caller's half
 * when it replies.
 */
import type { FastifyRequest } from 'fastify';
import type { Member } from '../member/members.ts';
import { signedIn } from '../member/signedIn.ts';
import { answer, Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { say } from './say.ts';

interface TransferCall {
  Body: { amount?: unknown; referrer?: { wendoraId?: string; phone?: { ccode?: string; number?: string } } };
}

/**
 * Each Thai name falls back to its English one on its own, so a member with only a Thai first name
 * gets a mixed name. The trim removes the space that an empty part would leave.
 */
const namesOf = ({ person }: Member) => ({
  en: `${person.firstname_en} ${person.lastname_en}`.trim(),
  th: `${person.firstname || person.firstname_en} ${person.lastname || person.lastname_en}`.trim(),
});

/** The rate, a member's transactions, and transfers between members. */
export const points: Service = (app, world) => {
  const { ledger } = world.loyalty;
  // Hour -22 counts back from midnight UTC: for services set up on 10 May it gives 9 May, 02:00
  // UTC. It is worked out once, at registration, so it stays the same until the next start.
  const lastUpdate = new Date(new Date().setUTCHours(-22, 0, 0, 0)).toISOString();

  app.get('/CMS/point/conversion/rate', async () => answer({ conversionRate: 1, lastUpdate }));

  app.post<{ Body: { page_index?: number; page_size?: number } }>(
    '/CMS/point/transactions/history',
    async (request) => {
      const all = ledger.rowsOf(signedIn(world, request));
      const { page_index: page = 1, page_size: size = 10 } = request.body ?? {};
      // Pages count from 1: page 2 of size 10 takes rows 10 to 19. A page past the end is empty,
      // while `count` still tells the length of the whole list.
      const rows = all
        .slice((page - 1) * size, page * size)
        .map((row) => ({ ...row, description: row.description ? say(request, row.description) : null }));
      return answer({ count: all.length, rows });
    },
  );

  function checkTransfer(request: FastifyRequest<TransferCall>) {
    const refuse = (both: string, status?: number) => new Refusal('TRANSFER', say(request, both), status);
    const sender = world.members.byToken(request.headers.authorization);
    if (!sender) throw refuse('Please sign in to transfer points | กรุณาเข้าสู่ระบบเพื่อโอนคะแนน', 401);
    const { amount, referrer: { phone, wendoraId } = {} } = request.body ?? {};
    // A phone wins over an id when a call has both. The id is trimmed, the phone's parts are
    // passed on as they came.
    const receiver = phone
      ? world.members.byPhone(phone.ccode ?? '', phone.number ?? '')
      : world.members.list.find(({ id }) => id === wendoraId?.trim());
    if (!receiver) throw refuse('We found no member with this number | ไม่พบสมาชิกที่ใช้หมายเลขนี้', 404);
    if (receiver === sender) throw refuse('You cannot send points to yourself | ไม่สามารถโอนคะแนนให้ตัวเองได้');
    // The type is tested first because the body is unchecked JSON: the text "5" is refused, and so
    // are 0.5, 0 and -3. The comparisons below can then rely on a whole number.
    if (typeof amount !== 'number' || !Number.isInteger(amount) || amount < 1)
      throw refuse('Send a whole number of points, at least 1 | กรุณาโอนเป็นจำนวนเต็มอย่างน้อย 1 คะแนน');
    const { balance, max_transfer } = sender.points;
    if (amount > balance) throw refuse('You do not have enough points | คะแนนของคุณไม่เพียงพอ');
    const most = max_transfer.toLocaleString('en');
    if (amount > max_transfer) throw refuse(`You can send up to ${most} points at once | โอนได้สูงสุดครั้งละ ${most} คะแนน`);
    return { sender, receiver, amount };
  }

  app.post<TransferCall>('/CMS/point/transfer/preview', async (request) => {
    const { sender, receiver, amount } = checkTransfer(request);
    const party = (member: Member) => ({
      account_name: request.headers['x-language'] === 'th' ? namesOf(member).th : namesOf(member).en,
      wendoraId: member.id,
      program: 'kudora.program.name',
    });
    return answer({ sender: party(sender), receiver: party(receiver), amount });
  });

  app.post<TransferCall>('/CMS/point/transfer', async (request) => {
    const { sender, receiver, amount } = checkTransfer(request);
    const [from, to] = [namesOf(sender), namesOf(receiver)];
    const type = 'TRANSFER';
    // Both rows have the same size and opposite signs: sending 50 writes -50 for the sender and 50
    // for the receiver.
    const sent = ledger.write(sender, { type, amount: -amount, description: `To ${to.en} | โอนให้ ${to.th}` });
    const got = ledger.write(receiver, { type, amount, description: `From ${from.en} | รับจาก ${from.th}` });
    // Both sides carry the id of the sender's row as `transferId`, which ties the two halves
    // together for the caller.
    const side = ({ amount, id, status }: typeof sent) => ({ amount, id, status, type, transferId: sent.id });
    return answer({ SenderTransaction: side(sent), ReceiverTransaction: side(got) });
  });

  /** Sets a member's figures, for trying things out. */
  app.post<{ Params: { id: string }; Body: Partial<Member['points']> }>(
    '/_sandbox/members/:id/points',
    async ({ params, body }) => {
      const member = world.members.list.find(({ id }) => id === params.id);
      if (!member) throw new Refusal('MEMBER', 'No such member', 404);
      // A figure left out of the body keeps its present value, so either can be set alone.
      const { balance = member.points.balance, max_transfer = member.points.max_transfer } = body;
      if (![balance, max_transfer].every((figure) => Number.isInteger(figure) && figure >= 0))
        throw new Refusal('POINTS', 'Points are whole numbers from 0 up');
      // Only the difference is written: going from 500 to 800 writes 300, from 800 to 500 writes
      // -300, and an unchanged balance writes no row.
      const amount = balance - member.points.balance;
      if (amount) ledger.write(member, { amount, type: 'EARN', description: 'Adjustment | ปรับปรุงคะแนน' });
      member.points.max_transfer = max_transfer;
      return member.points;
    },
  );
};
