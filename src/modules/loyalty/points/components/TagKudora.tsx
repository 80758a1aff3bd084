/*
 * Chooses the wording of the points tag from the discount, the currency and the sign-in state,
 * then leaves the drawing to `TagShowUseKudora`.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholeAmount } from '@/core/locale/wholeAmount';
import { TagShowUseKudora } from './TagShowUseKudora';

type Props = {
  isAuthenticated: boolean;
  maxKudoraDiscount?: number;
  currency?: string;
  /** Written in place of the translated currency. */
  currencyName?: string;
  style?: StyleProp<ViewStyle>;
};

/** What points can take off the price. Guests see it too. */
export function TagKudora({ isAuthenticated, maxKudoraDiscount = 0, currency, currencyName, style }: Props) {
  const { t } = useTranslation();
  // A discount of 50 for a guest gives `product.use.with.kudora.tag.value.not.login`; a zero for a
  // member gives the bare key.
  const key = `product.use.with.kudora.tag${maxKudoraDiscount > 0 ? '.value' : ''}${isAuthenticated ? '' : '.not.login'}`;
  const value = wholeAmount(maxKudoraDiscount);
  // Currency codes are translated in lower case; a missing or empty one becomes 'thb'.
  const text = t(key, { value, currency: currencyName || t((currency || 'THB').toLowerCase()) });
  // Passed as true even for guests, who would otherwise get no tag at all.
  return <TagShowUseKudora isAuthen text={text} textWeight="semibold" style={style} textStyle={styles.text} />;
}

const styles = StyleSheet.create({ text: { fontSize: FontManager.bage } });
