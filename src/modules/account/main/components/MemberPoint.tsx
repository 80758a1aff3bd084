/*
 * Shows the tier's label on a filled ground and the points beside it, within one rounded border.
 * The tier name picks a translation key, and the balance is shortened before it goes into the
 * translated text. It gets both as props and reads no store.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholeAmount } from '@/core/locale/wholeAmount';
import type { Points } from '../../models/Points';
import type { Tier } from '../../models/Tier';

/**
 * The keys must match nameEn exactly, lower case included. A missing tier or a name not listed
 * here gets the plain member label.
 */
const tierLabels = new Map([
  ['silver', 'member.bage.text.silver'],
  ['gold', 'member.bage.text.gold'],
  ['platinum', 'member.bage.text.platinum'],
]);

/**
 * Above 100,000 the balance is cut to whole thousands, always downwards so that it never shows
 * more than there is: 250,999 gives 250 and then "250k". Exactly 100,000 is not above the limit
 * and goes to wholeAmount, while 100,001 becomes "100k".
 */
const pointsText = (balance: number): string =>
  balance > 100_000 ? `${NumberFormat.numberWithCommas(Math.floor(balance / 1000), false)}k` : wholeAmount(balance);

/** The member's tier and points in one pill. */
export function MemberPoint({ tier, point }: { tier?: Pick<Tier, 'nameEn'>; point: Pick<Points, 'balance'> }) {
  const { t } = useTranslation();
  return (
    <View style={styles.pill}>
      <View style={styles.tier}>
        <SVGBase xml={ImageManager.v2.icon16.Bonus_Fill_16px} color={ColorManager.white} />
        <TextStyled size="bage" weight="bold" color="textWhite">
          {t(tierLabels.get(tier?.nameEn ?? '') ?? 'member.bage.text.member')}
        </TextStyled>
      </View>
      <TextStyled size="bage" weight="semibold" color={ColorManager.main2} numberOfLines={1} style={styles.points}>
        {t('account.poinst', { value: pointsText(point.balance) })}
      </TextStyled>
    </View>
  );
}

/**
 * The pill may not grow wider than its parent, and only the points may shrink. With a single line
 * allowed, a long value is cut short while the tier label keeps its width.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: ColorManager.main2,
  },
  tier: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 2,
    paddingHorizontal: 8,
    backgroundColor: ColorManager.main2,
  },
  points: { flexShrink: 1, paddingHorizontal: 8 },
});
