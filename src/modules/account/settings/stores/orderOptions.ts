import type { SettingOption } from '@/core/lookups/SettingOption';

/** The current choice first, and what cannot be had yet last. Codes compare in any case: "th" is "TH". */
export function orderOptions<Option extends SettingOption>(options: readonly Option[], current: string): Option[] {
  const chosen = options.find(({ id }) => id.toLowerCase() === current.toLowerCase());
  const ordered = chosen ? [chosen, ...options.filter((option) => option !== chosen)] : options;
  const isHeldBack = ({ disable, comingSoon }: Option) => disable || comingSoon;
  return [...ordered.filter((option) => !isHeldBack(option)), ...ordered.filter(isHeldBack)];
}
