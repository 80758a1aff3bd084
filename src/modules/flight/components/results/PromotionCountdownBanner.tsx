/*
 * Draws a strip that counts down to the end of a customer's promotion. The banner looks up the
 * promotion and the customer's record of it, and draws nothing unless the promotion exists and the
 * record is active. Otherwise it hands the expiry, as milliseconds, to `Countdown`, which asks
 * `useTimeLeft` for the rest and splits it into texts. The timer lives in that inner component, so
 * none runs while the banner draws nothing, and a tick redraws the strip but not the lookup.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { GradientColor } from '@/common/components/Base/GradientColor';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { useTranslation } from '@/core/locale/useTranslation';
import { CustomerPromotionManager } from '@/modules/promotion/customerPromotion/CustomerPromotionManager';

type Props = {
  /** The key of a customer promotion. */
  promotionCode: string;
  /** The card around it has a frame. */
  isSelected?: boolean;
};

/**
 * Times here are in milliseconds, as `Date.now` and `Date.parse` give them.
 */
const SECOND = 1000;
const HOUR = 3600 * SECOND;
/**
 * Kept outside the component so that the strip, which is drawn anew each second, passes the same
 * object every time. The colours run from left to right.
 */
const gradient = { colors: ['#4FA8FF', '#8CCBFF'], start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/** Milliseconds until `end`, anew at every full second of what is left. */
function useTimeLeft(end: number): number {
  // `Date.now` is passed as a function, so React calls it for the first state only. Later values
  // come from the timer.
  const [now, setNow] = useState(Date.now);
  const left = end - now;
  useEffect(() => {
    // Written as "not greater" so that NaN, which `Date.parse` gives for a date it cannot read,
    // ends here too. A comparison with `<= 0` would let it pass.
    if (!(left > 0)) return;
    // With 5300 ms left it waits 301 ms and wakes at about 4999, where the shown second changes
    // from 5 to 4. The extra millisecond steps over the border. The wait is measured from the
    // clock each time, so late timers do not add up.
    const timer = setTimeout(() => setNow(Date.now()), ((end - Date.now()) % SECOND) + 1);
    return () => clearTimeout(timer);
  }, [end, left]);
  return left;
}

/** How long the member can still use a promotion: a strip along the lower edge of a card. */
export function PromotionCountdownBanner({ promotionCode, isSelected }: Props) {
  // The record is destructured before the promotion is tested, so `getCustomerPromotion` has to
  // return an object for an unknown code as well.
  const promotion = CustomerPromotionManager.get(promotionCode);
  const { active, expiredAt } = CustomerPromotionManager.getCustomerPromotion(promotion?.code ?? '');
  if (!promotion || !active) return null;
  return <Countdown end={Date.parse(expiredAt)} title={promotion.data.get('title')} isSelected={isSelected} />;
}

function Countdown({ end, title, isSelected }: { end: number; title?: string; isSelected?: boolean }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const left = useTimeLeft(end);
  // Takes the strip away in the last second, when it would show only zeros, and for NaN. The hooks
  // stand above it because React needs them in the same order at every render.
  if (!(left >= SECOND)) return null;
  const hours = Math.floor(left / HOUR);
  // 5,025,000 ms give 1 hour, 23 minutes and 45 seconds, shown as 01, 23 and 45.
  const parts = [hours, Math.floor((left % HOUR) / (60 * SECOND)), Math.floor((left % (60 * SECOND)) / SECOND)];
  // From 25 full hours on, a single text with days replaces the clock. The day that has begun
  // counts: 25 hours give 2, 49 hours give 3. At 24 hours the clock is already shown, with 24 in
  // its first box.
  const texts =
    hours > 24
      ? [t('promotion.countdown.day', { value: Math.floor(hours / 24) + 1 })]
      : parts.map((part) => NumberFormat.leadingZero(part, 2));
  return (
    <GradientColor gradient={gradient} style={[styles.strip, isSelected && styles.inFrame]}>
      <SVGBase xml={ImageManager.v2.icon24.Bolt_24px} width={16} height={16} color="#fff" />
      <Text weight="medium" numberOfLines={1} style={styles.title}>
        {t(title || 'card.footer.text')}
      </Text>
      {texts.map((text, n) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: hours, minutes and seconds keep their places
        <View key={n} style={styles.part}>
          {n > 0 && <Text style={styles.colon}>:</Text>}
          <View style={styles.box}>
            <Text weight="medium" style={styles.number}>
              {text}
            </Text>
          </View>
        </View>
      ))}
    </GradientColor>
  );
}

/**
 * `marginTop` overrides `margin`, so the strip reaches outwards at the left, right and bottom but
 * keeps its distance to the content above. The least width of `box` keeps the boxes steady while
 * the digits change.
 */
const useStyles = themedStyles(({ typography }) => ({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 28,
    margin: -12, // over the inner space of the card
    marginTop: 12,
    paddingHorizontal: 12,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
  inFrame: { borderBottomLeftRadius: 11 },
  title: { flex: 1, marginVertical: 0, marginHorizontal: 4, fontSize: FontManager.bage, color: typography.textWhite },
  part: { flexDirection: 'row', alignItems: 'center' },
  colon: { marginHorizontal: 2, fontSize: FontManager.bage, color: typography.textWhite },
  box: { minWidth: 24, paddingHorizontal: 4, borderRadius: 4, backgroundColor: 'rgba(0, 0, 0, 0.25)' },
  number: {
    marginVertical: 0,
    fontSize: FontManager.bage,
    lineHeight: 20,
    textAlign: 'center',
    color: typography.textWhite,
  },
}));
