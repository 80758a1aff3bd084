/*
 * Takes uploaded photos, holds them in memory and serves them by id. An upload finds the signed-in
 * member first; then keep checks and stores the file, and its picture record goes to the member or
 * to one of the family. At the start, listed members with a passport also get a picture of it,
 * whose address comes from pictureUrl.
 */
import type { FastifyRequest } from 'fastify';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import { answer, Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import { familyMember } from './family.ts';
import { newId, type Picture } from './person.ts';
import { signedIn } from './signedIn.ts';

/** Uploaded photos of members, their families and their passports. */
export const photos: Service = (app, world) => {
  const files = new Map<string, Blob>();

  for (const { person } of world.members.list) {
    if (!person.passport) continue;
    const { firstnameEn, lastnameEn, no } = person.passport;
    person.image_passport = {
      _id: newId(),
      filename: 'passport.svg',
      // The sandbox learns its own address only when it listens.
      get url() {
        return pictureUrl(world, 'passport', no, { width: 704, height: 396, first: firstnameEn, last: lastnameEn });
      },
    };
  }

  const readForm = (request: FastifyRequest, body: Buffer) => {
    // The content type carries the boundary that separates the parts, so the parser needs it along
    // with the bytes.
    const headers = { 'content-type': request.headers['content-type'] ?? '' };
    return new Response(new Uint8Array(body), { headers }).formData();
  };
  // Fastify itself parses only JSON and plain text, so the upload routes depend on this parser for
  // their FormData.
  app.addContentTypeParser<Buffer>('multipart/form-data', { parseAs: 'buffer' }, readForm);

  function keep(form: FormData): Picture {
    const [file, filename] = [form.get('file'), form.get('filename')];
    // A plain text field is no Blob and is refused here. Both checks come before the file is
    // stored, so a refused upload leaves nothing behind.
    if (!(file instanceof Blob) || !/^image\/(jpeg|png)$/.test(file.type)) throw new Refusal('PHOTO', 'Not a photo');
    if (typeof filename !== 'string' || !filename) throw new Refusal('PHOTO', 'A photo has a name');
    const _id = newId();
    files.set(_id, file);
    return { _id, filename, url: `${world.origin}/uploads/${_id}` };
  }
  app.get<{ Params: { id: string } }>('/uploads/:id', async ({ params }, reply) => {
    const file = files.get(params.id);
    if (!file) throw new Refusal(404, 'No such photo', 404);
    // The type is the one that keep let in, so it is JPEG or PNG.
    return reply.type(file.type).send(Buffer.from(await file.arrayBuffer()));
  });

  for (const kind of ['profile', 'passport'])
    app.post<{ Body: FormData }>(`/CMS/upload/image/${kind}`, async (request) => {
      signedIn(world, request).images.push(keep(request.body));
      return answer({});
    });

  app.post<{ Body: FormData }>('/CMS/upload/image/family', async (request) => {
    const member = familyMember(signedIn(world, request), request.body.get('family_id'));
    member.image_profile = keep(request.body);
    return answer({});
  });
  app.post<{ Body: FormData }>('/CMS/family/upload/image/passport', async (request) => {
    const member = familyMember(signedIn(world, request), request.body.get('family_id'));
    member.image_passport = keep(request.body);
    return answer({});
  });
};
