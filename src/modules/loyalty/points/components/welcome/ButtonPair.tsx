/*
 * Pins two equally wide large buttons to the foot of a screen, the caller giving only their kind,
 * label and action.
 */
import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { Row } from '@/common/components/Base/layout/Row';

/**
 * The choice leaves out size and container style, since both buttons must keep the same ones to
 * match.
 */
type Choice = Pick<ButtonProps, 'type' | 'text' | 'onPress'>;

/** Two large buttons at the foot of a screen. */
export const ButtonPair = ({ first, second }: { first: Choice; second: Choice }) => (
  <FixBottomView>
    <Row style={styles.row}>
      <Button {...first} size="large" containerStyle={styles.half} />
      <Button {...second} size="large" containerStyle={styles.half} />
    </Row>
  </FixBottomView>
);

/**
 * With `flex: 1` on both, the buttons share the width equally, however long their labels are.
 */
const styles = StyleSheet.create({ row: { alignItems: 'center', gap: 12 }, half: { flex: 1 } });
