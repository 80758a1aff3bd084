import { StyleSheet } from 'react-native';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholeAmount } from '@/core/locale/wholeAmount';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { TagShowUseKudora } from '@/modules/loyalty/points/components/TagShowUseKudora';

type Props = {
  /** The most that points take off; 0 when that is not known. */
  amount: number;
  isMember: boolean;
};

/** Tells members and guests alike that points can be spent on a tour. */
export function PointsTag({ amount, isMember }: Props) {
  const { t } = useTranslation();
  const values = {
    value: wholeAmount(amount),
    currency: t(CurrencyManager.currency.toLowerCase()),
  };
  const withAmount = isMember ? 'product.use.with.kudora.tag.value' : 'product.use.with.kudora.tag.value.not.login';
  const without = isMember ? 'product.use.with.kudora.tag' : 'product.use.with.kudora.tag.not.login';
  const text = amount > 0 ? t(withAmount, values) : t(without);
  return <TagShowUseKudora isAuthen textWeight="medium" text={text} textStyle={styles.text} />;
}

const styles = StyleSheet.create({ text: { fontSize: FontManager.bage } });
