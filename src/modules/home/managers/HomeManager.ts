/*
 * Asks the service for the sections of the home tab and turns the replies into model objects.
 * Requests go through `ask`, which builds one model from each record under `data`; `newest`
 * narrows that result to its first record. `init` and `fetchContent` also store their lists on the
 * shared `HomeManager`, while the calls for single sections hand their result back and store
 * nothing.
 */
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { requiredList } from '@/core/network/required';
import {
  GetContentBlogAPIRequest,
  GetContentCouponAPIRequest,
  GetContentCouponSpecialAPIRequest,
  GetContentFlashSaleAPIRequest,
  GetContentHelpAPIRequest,
  GetContentHotelAPIRequest,
  GetContentMemberAPIRequest,
  GetContentPromotionAPIRequest,
  GetHomeContentAPIRequest,
  GetHomeContentControllerAPIRequest,
} from '../api/homeRequests';
import { ContentBlog } from '../models/ContentBlog';
import { ContentController } from '../models/ContentController';
import { ContentCoupon } from '../models/ContentCoupon';
import { ContentCouponSpecial } from '../models/ContentCouponSpecial';
import { ContentFlashSale } from '../models/ContentFlashSale';
import { ContentHelp } from '../models/ContentHelp';
import { ContentHotel } from '../models/ContentHotel';
import { ContentMember } from '../models/ContentMember';
import { ContentPromotion } from '../models/ContentPromotion';
import { HomeContent } from '../models/HomeContent';

type Model<Entry> = new (reply: unknown) => Entry;

async function ask<Entry>(request: APIRequest, model: Model<Entry>): Promise<readonly Entry[]> {
  const reply = await APIManager.fetch(request);
  // The rejection value is an empty array, not an Error, so a handler finds no message in it.
  if (!reply.success) throw [];
  // A model whose constructor throws, as `readEntries` does for a field that is no list, fails the
  // whole call and not just its own record.
  return requiredList(reply, 'data').map((record) => new model(record));
}
/**
 * Nothing is sorted here: the order of the reply decides. An empty list gives undefined.
 */
const newest = async <Entry>(request: APIRequest, model: Model<Entry>) => (await ask(request, model))[0];

/** The content of the home tab. Every block asks for its own section and keeps it; each call fails as its request does. */
class Home {
  contentController: readonly ContentController[] = [];
  /** Lists for other screens; the flight search shows the one with the key "home.content.hot_deals". */
  contents: readonly HomeContent[] = [];

  /**
   * The field changes only after the reply has been read, so a failed call leaves the earlier list
   * in place.
   */
  async init(): Promise<readonly ContentController[]> {
    this.contentController = await ask(new GetHomeContentControllerAPIRequest(), ContentController);
    return this.contentController;
  }
  async fetchContent(): Promise<readonly HomeContent[]> {
    this.contents = await ask(new GetHomeContentAPIRequest(), HomeContent);
    return this.contents;
  }

  /**
   * These use no `this` and can be passed on as plain functions.
   */
  fetchContentMember = () => newest(new GetContentMemberAPIRequest(), ContentMember);
  fetchContentPromotion = () => newest(new GetContentPromotionAPIRequest(), ContentPromotion);
  fetchContentFlashSale = () => newest(new GetContentFlashSaleAPIRequest(), ContentFlashSale);
  fetchContentCouponSpecial = () => newest(new GetContentCouponSpecialAPIRequest(), ContentCouponSpecial);
  fetchContentCoupon = () => newest(new GetContentCouponAPIRequest(), ContentCoupon);
  fetchContentHotel = () => newest(new GetContentHotelAPIRequest(), ContentHotel);
  fetchContentBlog = () => newest(new GetContentBlogAPIRequest(), ContentBlog);
  fetchContentHelp = () => newest(new GetContentHelpAPIRequest(), ContentHelp);
}

export const HomeManager = new Home();
