/*
 * Draws one line of the instalment table: icon and name, due date, amount, and a notice below when
 * the instalment has expired. The state of the instalment and the lock of the booking together
 * decide the colours, while the presence of `onPress` decides whether the line can be pressed.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { DateManager } from '@/core/locale/DateManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { amountText } from '@/modules/checkout/components/price/amountText';
import type { Installment } from '../../models/retrieve/InstallmentPlan';

type Props = {
  installment: Installment;
  /** Counted from 1. */
  sequence: number;
  /**
   * Greys the texts and the icon. It does not stop a press; for that the caller leaves out
   * `onPress`.
   */
  isLocked: boolean;
  /** Absent where it cannot be paid. */
  onPress?: () => void;
};

/** One instalment: its name, when it is due, and how much. */
export function InstallmentRow({
  installment: { name, date, price, paid, expired },
  sequence,
  isLocked,
  onPress,
}: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon, typography } = useTheme().color;
  const { Notice_Fill_16px, Check_Fill_16px } = ImageManager.v2.icon16;
  // False when not locked, which a style list ignores.
  const grey = isLocked && { color: typography.textDisable };
  // The first match wins: locked, then paid, then expired. An expired instalment in a locked
  // booking is therefore grey, though it keeps its notice icon and the line below. The closing
  // `undefined` matters: without it the result could be `false`, which `??` would let through as
  // the icon's colour. An open instalment ends up as `undefined`, so its icon takes `icon.disable`
  // and its name keeps the normal text colour.
  const color = (isLocked && typography.textDisable) || (paid && icon.complete) || (expired && icon.error) || undefined;
  // Without a handler the line is a plain View, and the spread below adds nothing to it.
  const Frame = onPress ? Touchable : View;
  return (
    <Frame {...(onPress && { onPress })} style={styles.frame}>
      <View style={styles.row}>
        <View style={styles.name}>
          <SVGBase xml={expired ? Notice_Fill_16px : Check_Fill_16px} color={color ?? icon.disable} />
          <Text weight="semibold" style={[styles.text, !!color && { color }]}>
            {t(name)}
          </Text>
        </View>
        <Text centered style={[styles.text, grey]}>
          {DateManager.fullDateFormat(date, LocaleManager.locale)}
        </Text>
        <Text right style={[styles.text, styles.price, grey]}>
          {amountText(price)}
        </Text>
      </View>
      {expired && <Text style={styles.notice}>{`*${t('tour.booking.expired.recognize', { sequence })}`}</Text>}
    </Frame>
  );
}

/**
 * Name and price both have `flex: 1`, so they share the spare width evenly and the date stays
 * between them.
 */
const useStyles = themedStyles(({ border, typography }) => ({
  frame: { gap: 4, paddingHorizontal: 16, paddingVertical: 14, borderBottomWidth: 1, borderColor: border },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  price: { flex: 1 },
  text: { flexShrink: 1, fontSize: FontManager.bage },
  notice: { fontSize: FontManager.bage, color: typography.textError },
}));
