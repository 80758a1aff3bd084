/*
 * Draws a two-column table of labels and points under a coloured heading row. It is built from
 * plain views, so table roles are set on them to let assistive technology read it as a table.
 */
import { View } from 'react-native';
import { Row } from '@/common/components/Base/layout/Row';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { wholePoints } from '../../models/pointsWording';

type Props = {
  /** The heading of the first column; the second is the points'. */
  heading: string;
  /**
   * Rows are drawn in the order given, and an empty list leaves the heading row alone.
   */
  rows: readonly (readonly [label: string, points: number])[];
};

/**
 * The two headings are keyed by their text, so the given heading must differ from the translated
 * word for points. Column 0 is the one for which the negated index is true, which gives it the
 * dividing border.
 */
export function PointsTable({ heading, rows }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View role="table" style={styles.table}>
      <Row role="row" style={styles.head}>
        {[heading, t('kudora.unit.point')].map((text, column) => (
          <TextStyled
            key={text}
            role="columnheader"
            weight="semibold"
            color="textWhite"
            style={[styles.cell, !column && styles.first]}
          >
            {text}
          </TextStyled>
        ))}
      </Row>
      {rows.map(([label, points], index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows are fixed, and two may read alike
        <Row key={index} role="row">
          <Text role="cell" style={[styles.cell, styles.first]}>
            {label}
          </Text>
          <Text role="cell" style={styles.cell}>
            {wholePoints(points)}
          </Text>
        </Row>
      ))}
    </View>
  );
}

/**
 * Each row is laid out by itself; equal flex on the cells is what keeps the columns in line.
 * Hidden overflow clips the heading's colour to the rounded corners.
 */
const useStyles = themedStyles(({ background, button }) => ({
  table: {
    borderRadius: 12,
    borderWidth: 1,
    borderColor: background.selected,
    overflow: 'hidden',
    backgroundColor: background.white,
  },
  head: { backgroundColor: button.primaryNormal },
  cell: { flex: 1, marginVertical: 0, padding: 10, textAlign: 'center' },
  first: { borderRightWidth: 1, borderColor: background.selected },
}));
