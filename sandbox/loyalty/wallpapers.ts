/*
 * Serves an album of wallpapers and sells its pictures for points. `priceFor` links the two
 * halves: it gives 0 for a picture that is free or already owned, and both the reading routes and
 * the till go by that figure. Redeeming writes the price to the ledger and adds the picture to
 * `ownedItems`, after which the same reads give it in full size. The reading routes take the
 * sign-in from the `token` header and shape their own errors, while the till uses `signedIn` and
 * `Refusal`.
 */
import type { FastifyReply, FastifyRequest } from 'fastify';
import type { Member } from '../member/members.ts';
import { signedIn } from '../member/signedIn.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import { answer, Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { say } from './say.ts';

const TAG = 'amazing-asia';

/**
 * Ids and refs come from the position: the first entry is 1 and "wallpaper-1". Ownership is kept
 * by ref, so an entry put in the middle would hand later purchases to other pictures. The file
 * name is the scene unless a fifth value gives one.
 */
const catalogue = (
  [
    ['krabi-islands', 0, 'Andaman blue | สีครามอันดามัน', 'Limestone islands off Krabi | เกาะหินปูนแห่งกระบี่'],
    ['temple-golden', 300, 'Golden hour | แสงสีทอง', 'Evening over Ayutthaya | ยามเย็นที่อยุธยา'],
    ['doi-mountains-dawn', 0, 'Sea of mist | ทะเลหมอก', 'Dawn in the northern hills | รุ่งเช้าบนดอย', 'ทะเลหมอก'],
    ['bangkok-city-night', 500, 'City lights | แสงสีเมืองกรุง', 'Bangkok after dark | กรุงเทพฯ ยามค่ำคืน'],
    ['rice-terraces', 200, 'Green steps | นาขั้นบันได', 'Rice terraces after the rain | นาข้าวหลังสายฝน'],
    ['fuji-volcano', 1500, 'First snow | หิมะแรก', 'A quiet morning at Fuji | เช้าอันเงียบสงบที่ฟูจิ'],
  ] as const
).map(([scene, price, name, caption, file], n) => ({
  scene,
  price,
  name,
  caption,
  file: file ?? scene,
  id: n + 1,
  item_ref: `wallpaper-${n + 1}`,
}));
type Item = (typeof catalogue)[number];

type Read = { Querystring: Record<string, string | undefined> };
type ItemCall = { Body: { item_ref?: string; redeem_point?: unknown } };

/** One album on the content service, and the member service's till for its pictures. */
export const wallpapers: Service = (app, world) => {
  const { ledger, ownedItems } = world.loyalty;
  const priceFor = ({ id }: Member, item: Item) => (ownedItems.has(`${id}:${item.item_ref}`) ? 0 : item.price);

  function read(request: FastifyRequest<Read>, reply: FastifyReply, items: readonly Item[], isSingle = false) {
    const refuse = (status: number, details: string) => reply.code(status).send({ error: { details } });
    const member = world.members.byToken(String(request.headers.token ?? ''));
    if (!member) return refuse(401, 'unauthorized');
    // The whole of "filters[tag][$eq]" is one plain key of the query here, not a nested object. An
    // empty list, which an unknown id leads to, is answered like a wrong tag.
    if (request.query['filters[tag][$eq]'] !== TAG || items.length === 0) return refuse(404, 'not found');
    // The album shows unpaid pictures with their price, but a picture asked for alone must be free
    // or owned.
    if (isSingle && items.some((item) => priceFor(member, item))) return refuse(403, 'not redeemed');
    const wallpaper = items.map((item) => {
      const redeem_point = priceFor(member, item);
      // An unpaid picture comes small: "rice-terraces" costs 200 and has 480 by 270 until it is
      // redeemed, then 1920 by 1080 and a price of 0.
      const size = redeem_point ? { width: 480, height: 270 } : { width: 1920, height: 1080 };
      return {
        id: item.id,
        item_ref: item.item_ref,
        redeem_point,
        name: say(request, item.name),
        caption: say(request, item.caption),
        image: { url: pictureUrl(world, 'place', item.scene, size), name: item.file, ext: '.svg' },
      };
    });
    const name = say(request, 'Views of Asia | วิวสวยทั่วเอเชีย');
    return { id: 1, tag: TAG, name, app_label_key: 'item.redeem.download.question', wallpaper };
  }

  app.get<Read>('/api/wallpapers', async (request, reply) => read(request, reply, catalogue));
  app.get<Read>('/api/wallpaper', async (request, reply) => {
    // A query holds texts, so the id is compared as text: "2" finds the second picture. Without an
    // id the list is empty and `read` answers 404.
    const asked = catalogue.filter(({ id }) => String(id) === request.query.id);
    return read(request, reply, asked, true);
  });

  function priced(request: FastifyRequest<ItemCall>) {
    const member = signedIn(world, request);
    const item = catalogue.find(({ item_ref }) => item_ref === request.body?.item_ref);
    if (!item) throw new Refusal('ITEM', 'There is no such item', 404);
    return { member, item, price: priceFor(member, item) };
  }

  app.post<ItemCall>('/CMS/item/is_redeemed', async (request) => answer(priced(request).price));
  app.post<ItemCall>('/CMS/item/redeem', async (request) => {
    const { member, item, price } = priced(request);
    // The caller must name the price it saw, as a number or a numeric text. A price of 0 is
    // refused too, so an owned picture cannot be paid for twice.
    if (!price || Number(request.body.redeem_point) !== price) throw new Refusal('ITEM', 'This is not its price', 409);
    // The payment is written before the ownership, so a write that throws leaves the picture
    // unowned.
    ledger.write(member, { type: 'REDEEM', amount: -price, description: item.name });
    ownedItems.add(`${member.id}:${item.item_ref}`);
    return answer({});
  });
};
