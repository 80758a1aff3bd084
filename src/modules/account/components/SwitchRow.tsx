import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Switch } from '@/common/components/Base/inputs/Switch';
import { TextStyled } from '@/common/components/Base/TextStyled';

type Props = {
  title: string;
  /** Stands before the title. */
  icon?: ReactNode;
  value: boolean;
  disabled?: boolean;
  onChange: (isOn: boolean) => void;
};

/** A line of a card with a switch, which moves only when `value` does. */
export const SwitchRow = ({ title, icon, value, disabled, onChange }: Props) => (
  <View style={styles.row}>
    {icon}
    <TextStyled size="textSmall" weight="semibold" style={styles.title}>
      {title}
    </TextStyled>
    <Switch mode="dark" value={value} disabled={disabled} onValueChange={onChange} accessibilityLabel={title} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 40 },
  title: { flex: 1 },
});
