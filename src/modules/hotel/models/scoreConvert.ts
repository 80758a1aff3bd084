import { HotelDefaultValueManager } from '../managers/HotelDefaultValueManager';

/** A review score with the label key of its band. One below the first band is not shown: it gives neither. */
export function scoreConvert(score = 0): { score?: number; scoreKey?: string } {
  if (!(score > 0)) return {};
  let scoreKey: string | undefined;
  for (const band of HotelDefaultValueManager.settingScore) {
    if (score < band.score) break;
    scoreKey = band.key;
  }
  return scoreKey ? { score, scoreKey } : {};
}
