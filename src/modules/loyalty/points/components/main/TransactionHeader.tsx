/*
 * Draws the heading line over a group of transactions: an icon, the title, the month with its
 * year, and a filter icon. The month name and the year are worked out separately and joined into
 * one label. Both icons are plain pictures here, with no press handler.
 */
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { DateManager } from '@/core/locale/DateManager';

type Props = { title: string; date?: Date; locale: string };

export function TransactionHeader({ title, date, locale }: Props) {
  const { fillPrimary } = useTheme().color.icon;
  const { icon16, icon24 } = ImageManager.v2;
  // The year is read from a date converted for the locale, while the month name comes from the
  // original date. Without a date this stays undefined, and the label below is left out by the
  // same test.
  const year = date && DateManager.thaiYearFormat(date, { localeStr: locale }).getFullYear();
  return (
    <Row style={styles.row}>
      <SVGBase xml={icon24.Bonus_Transfer_24px} color={fillPrimary} />
      <Text role="heading" aria-level={2} weight="semibold" style={styles.title}>
        {title}
      </Text>
      <TextStyled size="extraSmall" color="textButton">
        {date && `${DateManager.getFullMonth(date, locale)} ${year}`}
      </TextStyled>
      <SVGBase xml={icon16.Filter_16px} color={fillPrimary} />
    </Row>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'center', gap: 6, marginBottom: 4 }, title: { flex: 1 } });
