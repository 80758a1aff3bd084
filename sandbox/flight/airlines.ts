/**
 * Defines what is known of an airline and lists the invented ones, each with a distinct code,
 * names in two languages and the look of its mark. The list is plain constant data, read-only to
 * the type checker.
 */
export interface Airline {
  readonly code: string;
  readonly en: string;
  readonly th: string;
  /** "#rrggbb": the main and the second colour of its mark. */
  readonly colors: readonly [string, string];
  /**
   * The closed set of shapes, so a misspelt one fails the type check. Airlines may share a shape:
   * Z3 and Z9 both have "wave" and differ by their colours.
   */
  readonly mark: 'wing' | 'sun' | 'petal' | 'crane' | 'wave' | 'peak' | 'star' | 'leaf';
}

/** Invented airlines. */
export const airlines: readonly Airline[] = [
  { code: 'Z1', en: 'Siam Breeze', th: 'สยามบรีซ', colors: ['#6d3fb4', '#f2b544'], mark: 'petal' },
  { code: 'Z2', en: 'Lanna Air', th: 'ล้านนาแอร์', colors: ['#c8452f', '#f7c873'], mark: 'peak' },
  { code: 'Z3', en: 'Andaman Wings', th: 'อันดามันวิงส์', colors: ['#0b86a8', '#7fe0d2'], mark: 'wave' },
  { code: 'Z4', en: 'Orchid Airways', th: 'ออร์คิดแอร์เวย์ส', colors: ['#b8357f', '#ffc2da'], mark: 'leaf' },
  { code: 'Z5', en: 'Sunrise Pacific', th: 'ซันไรส์แปซิฟิก', colors: ['#f07a22', '#ffd166'], mark: 'sun' },
  { code: 'Z6', en: 'White Crane', th: 'ไวต์เครน', colors: ['#1f3f8f', '#e9eefb'], mark: 'crane' },
  { code: 'Z7', en: 'Northern Star', th: 'นอร์เทิร์นสตาร์', colors: ['#15345c', '#69c3f2'], mark: 'star' },
  { code: 'Z8', en: 'Jade Lines', th: 'เจดไลน์ส', colors: ['#0c7c59', '#b6ecc9'], mark: 'wing' },
  { code: 'Z9', en: 'Merlion Express', th: 'เมอร์ไลออนเอ็กซ์เพรส', colors: ['#d4273f', '#ffffff'], mark: 'wave' },
  { code: 'Y1', en: 'Han River Air', th: 'ฮันริเวอร์แอร์', colors: ['#2876d8', '#bfe3ff'], mark: 'wing' },
  { code: 'Y2', en: 'Gulf Falcon', th: 'กัลฟ์ฟอลคอน', colors: ['#7c5a1e', '#f3dfae'], mark: 'crane' },
  { code: 'Y3', en: 'Alpine Blue', th: 'อัลไพน์บลู', colors: ['#2357a6', '#ffffff'], mark: 'peak' },
];
