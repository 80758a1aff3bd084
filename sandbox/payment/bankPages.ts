import type { FastifyReply } from 'fastify';
import type { Service } from '../services.ts';
import { askToPay, bankPage, inBothLanguages } from './bankPage.ts';
import { type Payment, paymentStatus } from './paymentOrders.ts';

type Form = Readonly<Record<string, string | undefined>>;

interface Visit {
  readonly payment: Payment;
  readonly cardType: string;
  /** Where the first answer led: a second press leads there, too. */
  end?: string;
}

/** The banks of these cards approve with codes of their own, or with none, and the payment service hears of it late. */
const ownApprovals: Readonly<Record<string, Record<string, string> | undefined>> = {
  MASTERCARD: {},
  JCB: { code: '01', resultCode: '0000' },
};
const LATE = 2000;

const APPROVED = '00';
const REFUSED = '05';
const WRONG_NUMBER = '14';
const NO_FUNDS = '51';
const EXPIRED_CARD = '54';
const refusals = [REFUSED, NO_FUNDS, EXPIRED_CARD];

const types: readonly (readonly [RegExp, string])[] = [
  [/^4\d{15}$/, 'VISA'],
  [/^(5[1-5]|2[2-7])\d{14}$/, 'MASTERCARD'],
  [/^35\d{14}$/, 'JCB'],
  [/^3[47]\d{13}$/, 'AMEX'],
];

const hasCheckDigit = (number: string) =>
  [...number].reverse().reduce((sum, digit, at) => {
    const value = Number(digit) * (at % 2 ? 2 : 1);
    return sum + (value > 9 ? value - 9 : value);
  }, 0) %
    10 ===
  0;

/** The reason why the bank does not even ask, or the card's type. */
function judge({ cardNo = '', epMonth, epYear }: Form): { refusal: string } | { cardType: string } {
  const type = types.find(([pattern]) => pattern.test(cardNo));
  if (!type || !hasCheckDigit(cardNo)) return { refusal: WRONG_NUMBER };
  return new Date(Number(epYear), Number(epMonth), 1) > new Date() ? { cardType: type[1] } : { refusal: EXPIRED_CARD };
}

/** The bank's own pages, through which a card payment goes. Nothing of the card is kept. */
export const bankPages: Service = (app, world) => {
  const visits = new Map<string, Visit>();
  app.addContentTypeParser<string>(
    'application/x-www-form-urlencoded',
    { parseAs: 'string' },
    async (_request: unknown, body: string) => Object.fromEntries(new URLSearchParams(body)),
  );

  const show = (reply: FastifyReply, body: string) => {
    const language = /^th/.test(reply.request.headers['accept-language'] ?? '') ? 'th' : 'en';
    return reply.type('text/html; charset=utf-8').header('cache-control', 'no-store').send(bankPage(body, language));
  };
  /** The address at which the app's payment goes on. */
  const end = (resultCode: string, cardType = '') => {
    const isPaid = resultCode === APPROVED;
    const usual = { code: isPaid ? '00' : '01', resultCode, secure_key: crypto.randomUUID() };
    const answer = new URLSearchParams((isPaid && ownApprovals[cardType]) || usual);
    return `${world.origin}/bank/${isPaid ? 'success' : 'fail'}${answer.size ? `?${answer}` : ''}`;
  };
  const charge = (payment: Payment, cardType: string) => {
    if (!ownApprovals[cardType]) return world.paymentOrders.pay(payment, 'CREDIT_CARD', undefined, cardType);
    const hear = () => payment.paid ?? world.paymentOrders.settle(payment, 'CREDIT_CARD', undefined, cardType);
    setTimeout(hear, LATE).unref();
  };

  app.post<{ Body: Form }>('/bank/pay', async ({ body }, reply) => {
    const payment = world.paymentOrders.find(body.orderRef ?? '');
    if (!payment) return show(reply.code(404), `<p>${inBothLanguages('unknown')}</p>`);
    const status = paymentStatus(payment);
    if (status !== 'open') return reply.redirect(end(status === 'paid' ? APPROVED : REFUSED), 303);
    const result = judge(body);
    if ('refusal' in result) return reply.redirect(end(result.refusal), 303);
    const id = crypto.randomUUID();
    visits.set(id, { payment, cardType: result.cardType });
    return show(reply, askToPay(id, payment, `${result.cardType} ••${body.cardNo?.slice(-4)}`));
  });

  app.post<{ Body: Form }>('/bank/answer', async ({ body }, reply) => {
    const visit = visits.get(body.visit ?? '');
    if (!visit) return show(reply.code(404), `<p>${inBothLanguages('unknown')}</p>`);
    if (!visit.end) {
      const { payment, cardType } = visit;
      const isPaid = body.answer === APPROVED && paymentStatus(payment) === 'open';
      if (isPaid) charge(payment, cardType);
      visit.end = end(isPaid ? APPROVED : (refusals.find((code) => code === body.answer) ?? REFUSED), cardType);
    }
    return reply.redirect(visit.end, 303);
  });

  // A browser hides the address of a frame from the app around it, so the page tells it.
  for (const path of ['/bank/success', '/bank/fail'])
    app.get(path, async (_request, reply) =>
      show(
        reply,
        `<p>${inBothLanguages('moment')}</p><script>if (parent !== window) parent.postMessage(location.href, '*')</script>`,
      ),
    );
};
