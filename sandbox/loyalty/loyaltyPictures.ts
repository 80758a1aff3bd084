import { pictureUrl } from '../pictures/pictureUrl.ts';
import type { Service } from '../services.ts';

/** The fixed pictures of the points screens, where the app looks for them on the asset host. */
export const loyaltyPictures: Service = (app, world) => {
  const serve = (path: string, address: () => string) =>
    app.get(path, async (_request, reply) => reply.redirect(address()));
  const folder = '/production/application/kudora';

  for (const tier of ['member', 'silver', 'gold', 'platinum'])
    serve(`${folder}/card_${tier}.png`, () => pictureUrl(world, 'tierCard', tier, { width: 716, height: 330 }));
  serve(`${folder}/sign_in.png`, () =>
    pictureUrl(world, 'banner', 'join-islands', {
      width: 690,
      height: 200, // narrow phones cut the sides off
      title: 'Sign in to Kudora',
      text: 'เข้าสู่ระบบเพื่อสะสมคะแนน',
    }),
  );
  serve('/development/application/v4/reward_kudora.png', () =>
    pictureUrl(world, 'emoji', 'wrapped-gift', { width: 680, height: 400 }),
  );
};
