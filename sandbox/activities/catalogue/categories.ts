/*
 * Holds the fixed table of activity categories with their names in two languages, and the label
 * keys made from them. The search compares and returns these label keys, not the bare names.
 */
import type { WordPair } from '../../language/say.ts';

/** The categories in the order of the main screen's tiles, each with the emoji on its tile. */
export const categories = {
  all: { name: ['All', 'ทั้งหมด'], emoji: 'compass' },
  attractions: { name: ['Attractions', 'ที่เที่ยว'], emoji: 'ferris-wheel' },
  tours: { name: ['Day trips', 'ทริปวันเดียว'], emoji: 'minibus' },
  cruises: { name: ['On the water', 'ล่องเรือ'], emoji: 'sailboat' },
  culture: { name: ['Culture', 'วัฒนธรรม'], emoji: 'hindu-temple' },
  food: { name: ['Food', 'อาหาร'], emoji: 'steaming-bowl' },
  shows: { name: ['Shows', 'การแสดง'], emoji: 'performing-arts' },
  wellness: { name: ['Spa', 'สปา'], emoji: 'lotus' },
  nature: { name: ['Nature', 'ธรรมชาติ'], emoji: 'national-park' },
  workshops: { name: ['Classes', 'เวิร์กช็อป'], emoji: 'artist-palette' },
  family: { name: ['With children', 'เที่ยวกับเด็ก'], emoji: 'teddy-bear' },
} satisfies Record<string, { name: WordPair; emoji: string }>;

/**
 * The table is checked with "satisfies", which keeps its literal keys, so this is a union of them
 * and follows any change to the table.
 */
export type Category = keyof typeof categories;

/**
 * "food" becomes "activities.category.food".
 */
export const categoryKey = (category: string) => `activities.category.${category}`;
