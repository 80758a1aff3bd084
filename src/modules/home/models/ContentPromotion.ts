/*
 * Reads the promotion section, which has no icon or link of its own.
 */
import { PictureItem } from './PictureItem';
import { Section } from './Section';

export class Promotion extends PictureItem {}

export class ContentPromotion extends Section<Promotion> {
  constructor(reply?: unknown) {
    super(reply, Promotion);
  }
}
