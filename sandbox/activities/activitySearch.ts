/*
 * Answers the app's questions about the catalogue: suggestions for a keyword, a paged search with
 * its filters, the detail of one activity and the days of one package. The handlers read the body
 * and the lang header, leave matching to searchRules and shaping to activityRecords, and wrap what
 * comes back with answer. Search and filters also depend on whether a member is asking, which is
 * judged from the token on each request.
 */
import type { FastifyRequest } from 'fastify';
import { say } from '../language/say.ts';
import { answer, Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import type { World } from '../world.ts';
import { cardRecord, detailRecord, operationDateRecord, type Period } from './activityRecords.ts';
import { towns } from './catalogue/towns.ts';
import { activities, findActivity, findPackage } from './catalogue.ts';
import { type Criteria, filterOptions, findActivities, holdsText } from './searchRules.ts';
import { openDays } from './showTimes.ts';

export const ACTIVITIES = '/activity/v2/core/api';
const KEY = 'Bearer sandbox-activities';

/** Whoever bears a good token gets the member prices. */
export const isMember = (world: World, request: FastifyRequest): boolean =>
  !!world.members.byToken(request.headers.authorization);

/**
 * Towns come first and the cut to eight is made on the joined list, so eight matching towns leave
 * no room for activities. An activity is found by its town's name as well as its own, but not by
 * its country. Names are matched in both languages, whichever one the titles are shown in.
 */
function suggestions(keyword: string, lang: unknown) {
  const places = Object.values(towns)
    .filter(({ name, country }) => holdsText([...name, ...country], keyword))
    .map(({ name, country }) => ({
      type: 'location',
      title: say(name, lang),
      key: '',
      country: say(country, lang),
      destination: '',
      activityId: '',
    }));
  const named = activities
    .filter(({ name, town }) => holdsText([...name, ...town.name], keyword))
    .map(({ id, name, town }) => ({
      type: 'activity',
      title: say(name, lang),
      key: '',
      country: say(town.country, lang),
      destination: say(town.name, lang),
      activityId: id,
    }));
  return [...places, ...named].slice(0, 8);
}

/** What the activities service tells of its catalogue. */
export const activitySearch: Service = (app, world) => {
  app.post<{ Body: { keyword?: string } }>(`${ACTIVITIES}/content/autocomplete`, async ({ body, headers }) => {
    // A keyword of nothing but spaces ends up empty and is answered with an empty list, without a
    // search.
    const keyword = String(body?.keyword ?? '').trim();
    return answer(keyword ? suggestions(keyword, headers.lang) : []);
  });

  app.post<{ Body: Criteria }>(`${ACTIVITIES}/content/search`, async (request) => {
    const { body = {}, headers } = request;
    if (headers['x-api-key'] !== KEY) throw new Refusal('UNAUTHORIZED', 'Unknown key', 401);
    const { itemsPerPage = 10, page = 1 } = body.pagination ?? {};
    const found = findActivities(body, isMember(world, request));
    // Pages count from 1: page 2 with 10 to a page takes the places 10 to 19. A page past the end
    // is empty, while totalItems still counts everything found.
    const shown = found.slice((page - 1) * itemsPerPage, page * itemsPerPage);
    return {
      ...answer(shown.map((activity) => cardRecord(world, activity, headers.lang))),
      pagination: { itemsPerPage, page, totalItems: found.length },
    };
  });

  app.post<{ Body: Criteria }>(`${ACTIVITIES}/content/result-search-filters`, async (request) =>
    answer(filterOptions(request.body ?? {}, isMember(world, request), request.headers.lang)),
  );

  // The body serves as the period too: detailRecord reads its from and to.
  app.post<{ Body: Period & { activityId?: string } }>(`${ACTIVITIES}/content/detail`, async ({ body, headers }) =>
    answer(detailRecord(world, findActivity(body?.activityId), headers.lang, body)),
  );

  app.post<{ Body: Period & { packageId?: string } }>(
    `${ACTIVITIES}/content/detail/operation/date`,
    async ({ body, headers }) => {
      const pack = findPackage(body?.packageId);
      // Not cut to five days, as a detail without a period is.
      const days = openDays(pack, body.from, body.to);
      return answer({ operationDates: days.map((day) => operationDateRecord(world, pack, day, headers.lang)) });
    },
  );
};
