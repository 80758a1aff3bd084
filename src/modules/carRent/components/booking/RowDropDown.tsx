/*
 * Draws one line of a summary, with a title, smaller lines beneath and an optional price, and lets
 * a press unfold further content under it. The inner content is built once and then placed either
 * in a plain view or in a touchable, depending on whether there are children. The open flag lives
 * in the row itself, so several rows can be open at the same time.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { AnimatedDropdown } from '@/common/components/UI/AnimatedDropdown';
import { moneyText } from '@/core/locale/moneyText';
import { CardWhiteBg } from '../cards';
import { TurningChevron } from '../TurningChevron';
import { useCarStyles } from '../useCarStyles';

type Props = {
  title: string;
  /**
   * Each line serves as its own React key, so two equal lines in one row would clash.
   */
  subTitle: readonly string[];
  /**
   * Only undefined leaves out the price column, and the currency with it; a price of 0 is still
   * drawn. The chevron sits in that column too.
   */
  price?: number;
  currency?: string;
  /** What a press opens; without it the row takes none. */
  children?: ReactNode;
};

/** A row of the summary sheet. */
export function RowDropDown({ title, subTitle, price, currency, children }: Props) {
  const { icon } = useTheme().color;
  const car = useCarStyles();
  const [open, setOpen] = useState(false);
  const content = (
    <>
      <View style={car.fill}>
        <Text weight="semibold" numberOfLines={1}>
          {title}
        </Text>
        {subTitle.map((line) => (
          <Text key={line} numberOfLines={2} style={car.body}>
            {line}
          </Text>
        ))}
      </View>
      {price !== undefined && (
        <View style={styles.price}>
          <View style={car.row}>
            <Text weight="semibold" style={car.link}>
              {moneyText(price)}
            </Text>
            {!!children && <TurningChevron open={open} color={icon.fillPrimary} />}
          </View>
          <Text style={car.note}>{currency}</Text>
        </View>
      )}
    </>
  );
  // Falsy children, such as null or false, give a plain row with neither a press handler nor an
  // expanded state.
  if (!children) return <View style={styles.row}>{content}</View>;
  return (
    <View>
      <Touchable aria-expanded={open} onPress={() => setOpen(!open)} style={styles.row}>
        {content}
      </Touchable>
      <AnimatedDropdown open={open} isFull fades>
        {children}
      </AnimatedDropdown>
    </View>
  );
}

/** A box of price lines under an open row. */
export const RowDropDownDetail = ({ title, children }: { title: string; children: ReactNode }) => (
  <CardWhiteBg>
    <Title type="normal" text={title} />
    {children}
  </CardWhiteBg>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 }, price: { alignItems: 'flex-end' } });
