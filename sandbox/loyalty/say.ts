import type { FastifyRequest } from 'fastify';
import { languageOf, words } from '../language/Words.ts';

/** The half of "English | ไทย" that the caller reads. */
export const say = ({ headers }: FastifyRequest, both: string): string =>
  words(both)[languageOf(headers['x-language'] ?? headers.lang)];
