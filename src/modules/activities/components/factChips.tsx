/*
 * Makes two small tags with facts about a package, how long it takes and whether it can be
 * cancelled. Each settles its text first and draws nothing if there is none to show, so a caller
 * can place them without a check of its own. The style of the caller is passed on to the tag.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { localeMain } from '../locale/discovery';
import { CancellationType } from '../models/CancellationPolicy';
import { duration_format_string } from '../models/duration_format_string';
import { TagChips } from './TagChips';
import { useTagStyles } from './useTagStyles';

type Styled = { style?: StyleProp<ViewStyle> };

/** Nothing for a package that does not tell how long it takes. */
export function DurationChip({ seconds, style }: Styled & { seconds: number }) {
  const { getTypeStyle } = useTagStyles();
  useTranslation();
  // The wording follows LocaleManager.locale, not a label looked up through the hook above. An
  // empty text means that there is no duration to show.
  const text = duration_format_string(seconds, LocaleManager.locale);
  if (!text) return null;
  return (
    <TagChips.Item {...getTypeStyle('normal')} icon={ImageManager.v2.icon16.Clock_16px} text={text} style={style} />
  );
}

/** Nothing for what cannot be cancelled. */
export function CancellationChip({ type, isGrey, style }: Styled & { type?: string; isGrey?: boolean }) {
  const { getTypeStyle } = useTagStyles();
  const { t } = useTranslation();
  // A missing type ends here too, as it equals neither kind. Past this line only the two kinds are
  // left, so a single test is enough to choose the label.
  if (type !== CancellationType.Free && type !== CancellationType.Conditional) return null;
  const text = t(type === CancellationType.Free ? localeMain.freeCancellation : localeMain.cancelCondition);
  // isGrey changes the style alone; the check mark and the words stay as they are.
  return (
    <TagChips.Item
      {...getTypeStyle(isGrey ? 'disable' : 'complete')}
      icon={ImageManager.v2.icon16.Check_Fill_16px}
      text={text}
      style={style}
    />
  );
}
