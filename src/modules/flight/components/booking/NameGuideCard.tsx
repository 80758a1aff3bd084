/*
 * Shows the rules for writing names behind a header that opens and closes them. The header flips a
 * local flag, and the same flag drives the arrow, aria-expanded and the dropdown. The rules come
 * from one translated text that is cut into lines and set beside a picture of a passport.
 */
import { useState } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { PlainCard } from '@/common/components/Base/Card';
import { RowTouchableOpacity } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { AnimatedDropdown } from '@/common/components/UI/AnimatedDropdown';
import { MAIN_PADDINGHORIZONTAL_LR } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';

/** How names must be written, folded away at first. */
export function NameGuideCard({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const styles = useStyles();
  const { icon } = useTheme().color;
  // Local to the mounted card, so a card that is mounted anew starts closed.
  const [isOpen, setIsOpen] = useState(false);
  const { Up_16px, Down_16px, Check_Fill_16px } = ImageManager.v2.icon16;
  // The dropdown is made 2 * 6 = 12 wider than the content column, its margins of -6 pull it back
  // by as much on either side, and its padding of 6 sets the card in again. The card thus keeps
  // the column's width and its shadow has space inside the cut edge. The translated text separates
  // its lines with ";;": "A;; B" gives "A" and "B". The lines must differ, as each one is its own
  // key.
  return (
    <View style={style}>
      <RowTouchableOpacity
        ifJusBetween
        aria-expanded={isOpen}
        hitSlop={8}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <Text weight="semibold">{t('flight.my.booking.name.guide')}</Text>
        <SVGBase xml={isOpen ? Up_16px : Down_16px} width={16} height={16} color={icon.fillPrimary} />
      </RowTouchableOpacity>
      <AnimatedDropdown open={isOpen} style={[styles.room, { width: width - MAIN_PADDINGHORIZONTAL_LR + 2 * ROOM }]}>
        <PlainCard style={styles.card}>
          <View style={styles.lines}>
            {t('flight.my.booking.name.guide.list')
              .split(';;')
              .map((line) => (
                <View key={line} style={styles.line}>
                  <SVGBase xml={Check_Fill_16px} width={16} height={16} color={icon.complete} style={styles.check} />
                  <Text style={styles.text}>{line.trim()}</Text>
                </View>
              ))}
          </View>
          <SVGBase xml={ImageManager.v2.commons.passport_guide} />
        </PlainCard>
      </AnimatedDropdown>
    </View>
  );
}

/** The dropdown cuts at its edges, and the card has a shadow. */
const ROOM = 6;

/**
 * The padding and the negative margin of room must stay equal, and the width above has to grow by
 * twice that value, or the card no longer lines up with the header.
 */
const useStyles = themedStyles(({ typography }) => ({
  header: { alignItems: 'center', minHeight: 28 },
  room: { padding: ROOM, marginHorizontal: -ROOM },
  card: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  lines: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', gap: 6 },
  check: { marginTop: 3 },
  text: { flex: 1, marginVertical: 0, fontSize: FontManager.extraSmall, color: typography.textPrimary },
}));
