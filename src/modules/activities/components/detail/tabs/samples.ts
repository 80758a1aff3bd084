// No service has reviews or suggestions yet: their tabs show these for every activity.

/** A small landscape, drawn here so that nothing is fetched for it. */
function landscape(sky: string, glow: string, far: string, near: string, sunX: number): string {
  // The shapes are painted in order, each over the last: sky, sun, far hills, near ground. The sky
  // runs from the top colour to the glow, which is reached at 70 percent of the height and held
  // below. btoa throws on characters above code 255, so the markup must keep to those below.
  const markup =
    `<svg xmlns="http://www.w3.org/2000/svg" width="360" height="250" viewBox="0 0 360 250">` +
    `<linearGradient id="s" x2="0" y2="1"><stop stop-color="${sky}"/><stop offset=".7" stop-color="${glow}"/></linearGradient>` +
    `<path fill="url(#s)" d="M0 0h360v250H0z"/><circle cx="${sunX}" cy="84" r="28" fill="#fff" opacity=".85"/>` +
    `<path fill="${far}" d="M0 170Q60 90 120 150T240 140T360 130V250H0z"/>` +
    `<path fill="${near}" d="M0 200Q90 160 180 195T360 185V250H0z"/></svg>`;
  return `data:image/svg+xml;base64,${btoa(markup)}`;
}

/**
 * The arguments are the colours of sky, glow, far hills and near ground, then the sun's distance
 * from the left in a drawing 360 wide. The tiles of a review use imageUrl as React key, so no two
 * landscapes may be the same.
 */
const pictures = [
  landscape('#5BB4F5', '#DDF2FF', '#62B58A', '#1FA3C4', 270),
  landscape('#F58B6B', '#FFE0A8', '#B0607E', '#5C3D70', 110),
  landscape('#8FD0F0', '#FFF6D6', '#8CC269', '#4C9A4E', 70),
  landscape('#3D4C9E', '#F0A6A0', '#4B4380', '#272B57', 210),
  landscape('#7CC8E8', '#F4FBFF', '#7FA6C9', '#F0DBA5', 180),
  landscape('#F7B955', '#FFF0C9', '#C98A4B', '#7E6A35', 300),
].map((imageUrl) => ({ imageUrl }));

/** `word` is a label key. */
export const sampleRating = { score: 4.6, word: 'Very good' };

/**
 * With `as const` the star names stay literal types, which lets ReviewFilter use them to index the
 * icons, and 'star' in an entry tells the ratings from the other kinds. The counts are ready-made
 * text, brackets included.
 */
export const sampleFilters = [
  { text: 'All', count: '(1.2k)' },
  { text: 'Picture', count: '(318)' },
  { text: '5', count: '(864)', star: 'Star_Fill_16px' },
  { text: '4', count: '(251)', star: 'Star_Fill_16px' },
  { text: '3', count: '(62)', star: 'Star_Fill_16px' },
  { text: '2', count: '(15)', star: 'Star_16px' },
  { text: '1', count: '(8)', star: 'Star_16px' },
] as const;

/**
 * The two reviews cover both layouts of the tiles: six pictures fill the row and put +3 on the
 * last tile, while slice(2, 4) gives two pictures and no count.
 */
export const sampleReviews = [
  {
    username: 'Mali S.',
    createdAt: '2025-02-14T09:30:00.000Z',
    rating: 5,
    activity: 'Day ticket',
    comment: 'Easy from start to finish, and the view at sunset was worth the trip.',
    galleries: pictures,
  },
  {
    username: 'Jonas K.',
    createdAt: '2024-11-02T13:05:00.000Z',
    rating: 4,
    activity: 'Fast-track ticket',
    comment: 'Friendly people and no queue at all.',
    galleries: pictures.slice(2, 4),
  },
];

/**
 * Taken from the samples, so a field added or changed above changes what ReviewItem accepts.
 */
export type Review = (typeof sampleReviews)[number];

/**
 * The first landscape is used again here. The fallback keeps image a string even if the list of
 * pictures were empty.
 */
export const sampleSuggestion = {
  image: pictures[0]?.imageUrl ?? '',
  title: 'Four islands by longtail boat with...',
  location: 'Krabi, Thailand',
  sellingPrice: 990,
  netPrice: 1100,
};
