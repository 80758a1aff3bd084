/*
 * Lets a signed-in member list the NFTs of a wallet and turn each into points once. Both routes go
 * through `walletOf`, which checks the request's headers and works out the state of every item.
 * Redeeming marks the item in the world's shared set and writes its bonus to the points ledger, so
 * the next listing shows it as redeemed.
 */
import type { FastifyRequest } from 'fastify';
import { signedIn } from '../member/signedIn.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';

const collection = [
  { name: 'Lantern Night #12', scene: 'temple-night', rarity: 'Rare', bonus: 600 },
  { name: 'Coral Bay #204', scene: 'beach-bay', rarity: 'Normal', bonus: 150 },
  { name: 'Snow Peak #1', scene: 'fuji-volcano-golden', rarity: 'SuperRare', bonus: 1500 },
  { name: 'Old Quarter #77', scene: 'oldtown', rarity: 'Normal', bonus: 150, isSpent: true },
  { name: 'Harbour Dawn #31', scene: 'harbour-dawn', rarity: 'Rare', bonus: 600, isBarred: true },
];

/** The NFT service. Every wallet "0x…" holds the same five; its hash is "signed-" and its address. */
export const nfts: Service = (app, world) => {
  const { ledger, redeemedNfts } = world.loyalty;

  function walletOf(request: FastifyRequest) {
    const member = signedIn(world, request);
    const address = String(request.headers.w_address);
    // A missing header has become the text "undefined" by now, which fails this pattern and ends
    // in the same 404.
    if (!/^0x[\da-f]+$/i.test(address)) throw new Refusal('WALLET', 'There is no such wallet', 404);
    if (request.headers.w_hash !== `signed-${address}`) throw new Refusal('WALLET', 'The hash is wrong', 403);
    // Ids come from the position in `collection`. Redemption is kept by address and id, so
    // "0xab:1" being spent leaves item 1 of wallet "0xcd" open.
    const held = collection.map(({ name, scene, rarity, bonus, isSpent, isBarred }, n) => ({
      id: n + 1,
      name,
      bonus,
      collectionName: 'Miravo Horizons',
      image: `ipfs://horizons/${scene}.png`,
      attributes: [{ trait_type: 'Rarity', value: rarity }],
      description: 'One view of a journey across Asia, drawn for the Miravo Horizons collection.',
      redeemed: Boolean(isSpent) || redeemedNfts.has(`${address}:${n + 1}`),
      canRedeem: !isBarred,
      searchKey: `${name} Miravo Horizons ${rarity}`.toLowerCase(),
    }));
    return { member, address, held };
  }

  app.get('/miravo/nft/api/mynft', async (request) => walletOf(request).held);

  app.post<{ Body: { id?: number } }>('/miravo/nft/api/redeem', async (request) => {
    const { member, address, held } = walletOf(request);
    const nft = held.find(({ id }) => id === request.body?.id);
    // One answer covers three cases: an id that is not held, an item already spent such as 4, and
    // a barred one such as 5.
    if (!nft || nft.redeemed || !nft.canRedeem) throw new Refusal('NFT', 'This NFT cannot be redeemed', 409);
    // Nothing is awaited between the test above and this mark, so two requests at once cannot both
    // collect the bonus.
    redeemedNfts.add(`${address}:${nft.id}`);
    // The amount is positive although the type is REDEEM: the NFT is what is given up, and item 1
    // adds 600 points.
    ledger.write(member, { type: 'REDEEM', amount: nft.bonus, description: `${nft.name} | ${nft.name}` });
    return {};
  });

  /** Plays the IPFS gateway. */
  app.get<{ Params: { name: string } }>('/ipfs/:folder/:name', async ({ params }, reply) =>
    reply.redirect(pictureUrl(world, 'place', params.name.replace(/\.\w+$/, ''), { width: 660, height: 660 })),
  );
};
