/*
 * Describes the four calls of the wallpaper module. Two read content with a query and the member's
 * token; the single picture extends the album's request, so it sends the same tag and locale plus
 * its id. The other two post an item with its points.
 */
import { post } from '@/core/network/memberRequest';
import { PlainAPIRequest } from '@/core/network/PlainAPIRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { session } from '@/core/session';

export class GetWallpaperListAPIRequest extends PlainAPIRequest {
  readonly url: string = `${ServiceURLs.cmsContent}/wallpapers`;
  constructor(private readonly album: string) {
    super();
  }
  override makeQuery(): Record<string, unknown> {
    // The locale goes out in lower case, 'EN' as 'en', and an empty one becomes 'th'.
    return { 'filters[tag][$eq]': this.album, locale: session.locale.toLowerCase() || 'th' };
  }
  makeHeader() {
    return { token: session.token ?? '' };
  }
}

export class GetWallpaperAPIRequest extends GetWallpaperListAPIRequest {
  override readonly url = `${ServiceURLs.cmsContent}/wallpaper`;
  constructor(
    album: string,
    private readonly id: string,
  ) {
    super(album);
  }
  override makeQuery() {
    return { ...super.makeQuery(), id: this.id };
  }
}

/**
 * Shared by the check and the payment, so both send the same two fields.
 */
const item = (item_ref: string, redeem_point: number) => ({ item_ref, redeem_point });

export const CheckItemRedeemedAPIRequest = post('/item/is_redeemed', item);

export const RedeemItemAPIRequest = post('/item/redeem', item);
