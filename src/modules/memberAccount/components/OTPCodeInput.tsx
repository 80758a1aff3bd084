import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextStyle, View } from 'react-native';
import { latinDigits } from '@/common/components/Base/inputs/latinDigits';
import type { TextInputHandle } from '@/common/components/Base/inputs/TextInput';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTypedKeys } from './useTypedKeys';

/** The time (ms) that the overlay of the call that came before keeps the focus. */
const FOCUS_DELAY = 300;

type Props = {
  /** How many characters a code has. */
  pinCount: number;
  code: string;
  /** Gets the whole code after each change. */
  getOtp: (code: string) => void;
  autoFocusOnLoad?: boolean;
  /** What a screen reader says. */
  label: string;
  isWrong?: boolean;
};

/**
 * A one-time code in a row of cells. One field lies over all of them, so that a code can be pasted and the phone can
 * fill in the one that it received.
 */
export function OTPCodeInput({ pinCount, code, getOtp, autoFocusOnLoad, label, isWrong }: Props) {
  const styles = useStyles();
  const field = useRef<TextInputHandle>(null);
  const [isFocused, setFocused] = useState(false);

  // A code that was pasted meanwhile has closed the keyboard already.
  const takeFocus = useEffectEvent(() => code || field.current?.focus());
  useEffect(() => {
    if (!autoFocusOnLoad) return;
    const timer = setTimeout(() => takeFocus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [autoFocusOnLoad]);
  // A browser writes the key into the field that has the focus by then.
  useTypedKeys((key) => {
    if (/^(\d|Backspace)$/.test(key)) field.current?.focus();
  });

  const change = (typed: string) => {
    const text = latinDigits(typed);
    // A whole code that comes in beside what was typed takes its place.
    const isWhole = text.length - code.length === pinCount;
    const next = isWhole ? text.slice(code.length) : text.slice(0, pinCount);
    getOtp(next);
    if (next.length === pinCount) field.current?.blur(); // the keyboard goes, and the buttons can be seen
  };

  const current = isFocused ? Math.min(code.length, pinCount - 1) : undefined;
  return (
    <View style={styles.row}>
      {Array.from({ length: pinCount }, (_, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
          key={place}
          aria-hidden
          style={[
            styles.cell,
            place < code.length && styles.filled,
            isWrong && styles.wrong,
            place === current && styles.current,
          ]}
        >
          <Text weight="semibold" style={styles.character}>
            {code[place]}
          </Text>
        </View>
      ))}
      <TextInput
        ref={field}
        value={code}
        onChangeText={change}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        aria-label={label}
        autoComplete="one-time-code"
        keyboardType="number-pad"
        autoCorrect={false}
        caretHidden
        style={styles.field}
      />
    </View>
  );
}

const noOutline = Platform.OS === 'web' && ({ outlineStyle: 'none' } as unknown as TextStyle);

const useStyles = themedStyles(({ background, dividers, typography }) => ({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8, width: '100%' },
  cell: {
    flex: 1,
    maxWidth: 48,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: dividers.defaultBoarder,
    backgroundColor: background.white,
  },
  filled: { borderColor: dividers.activeInputBoarder, backgroundColor: background.whiteOverlay },
  wrong: { borderColor: dividers.errorState },
  // A second line, not a thicker one: the cell keeps its width.
  current: {
    borderColor: dividers.activeInputBoarder,
    boxShadow: `inset 0px 0px 0px 1px ${dividers.activeInputBoarder}`,
  },
  character: { fontSize: FontManager.header, color: typography.textPrimary },
  // The characters lie on one another at the left edge: wherever it is touched, the caret stays behind them.
  field: {
    ...StyleSheet.absoluteFill,
    padding: 0,
    fontSize: 16,
    letterSpacing: -9,
    color: 'transparent',
    backgroundColor: 'transparent',
    ...noOutline,
  },
}));
