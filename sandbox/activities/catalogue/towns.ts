/*
 * Lists the towns that activities can lie in, with names in two languages, a point on the map and
 * a scene. Activities share these town objects, and the search relies on that to count a town
 * once.
 */
import type { WordPair } from '../../language/say.ts';

export interface Town {
  readonly name: WordPair;
  /**
   * The place filter groups towns by this text in the caller's language, so towns of one country
   * need the same wording.
   */
  readonly country: WordPair;
  /**
   * In degrees, south being negative. An activity's own position is this point plus a small offset
   * made from its id.
   */
  readonly latitude: number;
  readonly longitude: number;
  /** WordPair for its picture. */
  readonly scene: string;
}

export const thailand: WordPair = ['Thailand', 'ไทย'];
const japan: WordPair = ['Japan', 'ญี่ปุ่น'];
const singapore: WordPair = ['Singapore', 'สิงคโปร์'];

const town = (name: WordPair, country: WordPair, latitude: number, longitude: number, scene: string): Town => ({
  name,
  country,
  latitude,
  longitude,
  scene,
});

/**
 * The keys are what the activity list refers to; an unknown one throws while the list is read.
 */
export const towns = {
  bangkok: town(['Bangkok', 'กรุงเทพฯ'], thailand, 13.7468, 100.5124, 'city-sunset'),
  phuket: town(['Phuket', 'ภูเก็ต'], thailand, 7.8906, 98.3381, 'beach-noon'),
  chiangMai: town(['Chiang Mai', 'เชียงใหม่'], thailand, 18.7883, 98.9853, 'mountains-morning'),
  krabi: town(['Krabi', 'กระบี่'], thailand, 8.0463, 98.8263, 'islands-noon'),
  pattaya: town(['Pattaya', 'พัทยา'], thailand, 12.9236, 100.8925, 'beach-sunset'),
  tokyo: town(['Tokyo', 'โตเกียว'], japan, 35.6812, 139.7671, 'volcano-morning'),
  osaka: town(['Osaka', 'โอซาก้า'], japan, 34.6873, 135.5062, 'pagoda-noon'),
  singapore: town(singapore, singapore, 1.2966, 103.8501, 'city-night'),
  bali: town(['Bali', 'บาหลี'], ['Indonesia', 'อินโดนีเซีย'], -8.5069, 115.2625, 'fields-golden'),
  seoul: town(['Seoul', 'โซล'], ['South Korea', 'เกาหลีใต้'], 37.5665, 126.978, 'oldtown-golden'),
};
