import { StyleSheet, type TouchableOpacityProps, View, type ViewProps } from 'react-native';
import { Touchable } from '../Touchable';

export type RowProps = ViewProps & {
  /** The children spread over the whole width. */
  ifJusBetween?: boolean;
};

export const Row = ({ ifJusBetween, style, ...rest }: RowProps) => (
  <View {...rest} style={[styles.row, ifJusBetween && styles.between, style]} />
);

/** A row that is one touch area. */
export const RowTouchableOpacity = (props: TouchableOpacityProps & Pick<RowProps, 'ifJusBetween'>) => {
  const { ifJusBetween, style, ...rest } = props;
  return <Touchable {...rest} style={[styles.row, ifJusBetween && styles.between, style]} />;
};

/** A row whose children stand on its lower edge. */
export const RowBottom = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.row, styles.bottom, style]} />
);

export const Colum = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.column, style]} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  between: { justifyContent: 'space-between' },
  bottom: { alignContent: 'flex-end', alignItems: 'flex-end' },
  column: { flexDirection: 'column' },
});
