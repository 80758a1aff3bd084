import { register } from './account.ts';
import { url } from './sandbox.ts';

/** A member of one journey alone, with a name, and a way to call the member service for them. */
export async function namedMember() {
  const { username, token } = await register('email');
  const call = async (path: string, body?: object) => {
    const reply = await fetch(`${url}/CMS${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { 'content-type': 'application/json', authorization: `Bearer ${token}` },
      body: JSON.stringify(body),
    });
    return (await reply.json()).data;
  };
  await call('/personal/profile/general/save', {
    firstname: 'Pim',
    lastname: 'Rattana',
    firstname_en: 'Pim',
    lastname_en: 'Rattana',
  });
  return { username, call };
}
