/*
 * Draws the buttons of an alert, either side by side or stacked, and reports which action was
 * pressed. AlertButtons gives Buttons a key made from the layout wish and the labels; useRow then
 * measures the drawn buttons and settles the arrangement, and ActionButton applies the colours an
 * action brings along.
 */
import { type ComponentRef, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { Button, type ButtonProps } from '@/common/components/Base/Button';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import type { AlertAction } from '../stores/AlertStore';
import type { Alert } from './AlertDialog';

type Props = { alert: Alert; actions: readonly AlertAction[]; onPress: (action: AlertAction) => void };

/**
 * Used by the style and by the calculation in useRow, which must agree for the measured share to
 * be right.
 */
const GAP = 12;
/**
 * Looks go by position, and the last one repeats: a third button in a row is solid, a fourth in a
 * column is clear.
 */
const inRow = ['outline', 'solid'] as const;
const inColumn = ['solid', 'outline', 'clear'] as const;

/** Buttons stand side by side as long as no label would be cut; each is first drawn as wide as it wants to be. */
function useRow(isWanted: boolean, count: number) {
  const row = useRef<ComponentRef<typeof View>>(null);
  const [arrangement, setArrangement] = useState<'free' | 'row' | 'column'>(isWanted ? 'free' : 'column');
  useLayoutEffect(() => {
    if (!isWanted || !row.current) return;
    const widthOf = (element: Pick<Element, 'getBoundingClientRect'>) => element.getBoundingClientRect().width;
    // Two buttons in a row 300 wide get (300 - 12) / 2 = 144 each. If one wants 145, all of them
    // are stacked. This runs in a layout effect, so the trial arrangement is not painted first.
    const share = (widthOf(row.current) - GAP * (count - 1)) / count;
    setArrangement([...row.current.children].every((button) => widthOf(button) <= share) ? 'row' : 'column');
  }, [isWanted, count]);
  return { row, arrangement };
}

export function AlertButtons(props: Props) {
  const labels = props.actions.map(({ text }) => text).join();
  // The new key mounts Buttons afresh when labels or layout change. Without it useRow would keep
  // its old arrangement and measure buttons that are already stretched or stacked, not at their
  // natural width.
  return <Buttons key={`${props.alert.buttonRow} ${labels}`} {...props} />;
}

/**
 * An action marked confirm stays disabled until the typed text equals textKeyConfirm exactly; if
 * the alert asks for no word, it is enabled. Labels serve as React keys, so they have to differ
 * within one alert.
 */
function Buttons({ alert, actions, onPress }: Props) {
  const { buttonRow, textKeyConfirm, valueKeyConfirm } = alert;
  const styles = useStyles();
  const { row, arrangement } = useRow(!!buttonRow, actions.length);
  const types = buttonRow ? inRow : inColumn;
  return (
    <View ref={row} style={[styles.buttons, arrangement !== 'column' && styles.row]}>
      {actions.map((action, n) => (
        <ActionButton
          key={action.text}
          type={types[n] ?? types.at(-1) ?? 'clear'}
          action={action}
          disabled={!!action.confirm && !!textKeyConfirm && valueKeyConfirm !== textKeyConfirm}
          onPress={() => onPress(action)}
          containerStyle={arrangement === 'row' && styles.share}
        />
      ))}
    </View>
  );
}

type ActionButtonProps = Pick<ButtonProps, 'type' | 'disabled' | 'onPress' | 'containerStyle'> & {
  action: AlertAction;
};

/**
 * With a fontColor the active state swaps the colours: the background takes fontColor and the
 * label takes bgColor, or white if there is none.
 */
function ActionButton({ action: { text, fontColor, bgColor }, type, ...rest }: ActionButtonProps) {
  const { typography } = useTheme().color;
  return (
    <Button
      {...rest}
      size="medium"
      // A label in a colour of its own could not be read on the blue of a solid button.
      type={fontColor && !bgColor && type === 'solid' ? 'outline' : type}
      text={text}
      style={[
        { paddingHorizontal: 12 },
        !!bgColor && { backgroundColor: bgColor },
        !!fontColor && { borderColor: fontColor },
      ]}
      textStyle={!!fontColor && { color: fontColor }}
      {...(fontColor && {
        btnActiveStyle: { backgroundColor: fontColor },
        textActiveStyle: { color: bgColor ?? typography.textWhite },
      })}
    />
  );
}

const useStyles = themedStyles(() => ({
  buttons: { gap: GAP, marginTop: 24 },
  row: { flexDirection: 'row' },
  share: { flex: 1 },
}));
