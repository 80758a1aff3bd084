/*
 * Draws a keypad and a row of dots for an entry that the parent owns. Touches and typed keys both
 * end in enter or erase, which build the next entry and hand it to onChange; the parent sends it
 * back as value, and that fills the dots. A ref runs ahead of value between two renders and is set
 * back to it after each one. Nothing here submits: what a full entry leads to is up to the parent.
 */
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useAnnouncedOnPhone } from '@/common/functions/hook/useAnnounced';
import { useTranslation } from '@/core/locale/useTranslation';
import { PINCODE_LENGTH, type TextPincodeType, TextPincodeTypeEnum } from '../stores/pincodeSteps';
import { useTypedKeys } from './useTypedKeys';

/**
 * Split into single characters: '123' becomes ['1', '2', '3']. 0 is not here because it shares its
 * row with the two side keys.
 */
const DIGITS = ['123', '456', '789'].map((row) => [...row]);

type Props = {
  /** The digits entered so far. */
  value: string;
  /** Gets the whole entry after each key. */
  onChange: (value: string) => void;
  text: string;
  /**
   * Only the error mode changes the look: the text and the rims of the empty dots take the error
   * colours. Any other value, or none, looks the same.
   */
  mode?: TextPincodeType;
  style?: StyleProp<ViewStyle>;
  /** The picture of one more key, left of 0. */
  buttonOption?: string;
  /**
   * What a screen reader says for the picture key. Without buttonOption it is not used, and an
   * empty place keeps 0 in the middle.
   */
  buttonOptionLabel?: string;
  onClickButtonoption?: () => void;
  /** A link below the keys. */
  textBottom?: string;
  onClickTextBottom?: () => void;
};

/** The keypad for a pincode: touched, clicked or typed on. */
export function Pincode(props: Props) {
  const { value, onChange, text, mode, style, buttonOption, textBottom } = props;
  const { t } = useTranslation();
  const styles = useStyles();
  const { button, icon } = useTheme().color;
  const isWrong = mode === TextPincodeTypeEnum.error;
  useAnnouncedOnPhone(text);

  // Of two quick touches the second can come before the first is drawn.
  const entry = useRef(value);
  // No dependency list, so it runs after every render: when the parent renders with a cleared or
  // changed value, the next key builds on that and not on the old entry.
  useLayoutEffect(() => {
    entry.current = value;
  });
  // The ref goes first. With '12' entered and room for two more, 3 and 4 touched before a render
  // give '123' and then '1234'; built on value, the second would give '124' and lose the 3.
  const change = (next: string) => {
    entry.current = next;
    onChange(next);
  };
  // A full entry takes no more digits and onChange stays silent, so further touches do not report
  // the same full entry again.
  const enter = (digit: string) => {
    if (entry.current.length < PINCODE_LENGTH) change(entry.current + digit);
  };
  // On an empty entry slice gives '' again, and onChange is still called with it.
  const erase = () => change(entry.current.slice(0, -1));
  useTypedKeys((key) => {
    if (/^\d$/.test(key)) enter(key);
    else if (key === 'Backspace') erase();
  });
  const digitKey = (digit: string) => (
    <Key key={digit} label={digit} onPress={() => enter(digit)}>
      {(pressed) => <Text style={[styles.digit, pressed && styles.digitPressed]}>{digit}</Text>}
    </Key>
  );

  return (
    <View style={[styles.keypad, style]}>
      <SVGBase xml={ImageManager.v2.commons.logo_horizontal_main} />
      <View style={styles.entry}>
        <Text centered role="status" style={[styles.text, isWrong && styles.wrong]}>
          {text}
        </Text>
        <View
          accessible
          role="progressbar"
          aria-label={text}
          aria-valuemin={0}
          aria-valuemax={PINCODE_LENGTH}
          aria-valuenow={value.length}
          style={styles.dots}
        >
          {Array.from({ length: PINCODE_LENGTH }, (_, place) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
              key={place}
              style={[styles.dot, isWrong && styles.dotWrong, place < value.length && styles.dotFilled]}
            />
          ))}
        </View>
      </View>
      <View style={styles.keys}>
        {DIGITS.map((row) => (
          <View key={row[0]} style={styles.row}>
            {row.map(digitKey)}
          </View>
        ))}
        <View style={styles.row}>
          {buttonOption ? (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={props.buttonOptionLabel}
              onPress={props.onClickButtonoption}
              style={styles.place}
            >
              <SVGBase xml={buttonOption} width={32} height={32} color={icon.fillPrimary} />
            </Pressable>
          ) : (
            <View style={styles.place} />
          )}
          {digitKey('0')}
          <Key label={t('pincode.key.erase')} isBare onPress={erase}>
            {(pressed) => (
              <SVGBase
                xml={ImageManager.commons.backspace_icon}
                width={24}
                height={24}
                color={pressed ? button.white : icon.fillPrimary}
              />
            )}
          </Key>
        </View>
      </View>
      {!!textBottom && <Button type="clear" size="medium" text={textBottom} onPress={props.onClickTextBottom} />}
    </View>
  );
}

type KeyProps = {
  label: string;
  /** It has a ground only while it is pressed. */
  isBare?: boolean;
  onPress: () => void;
  children: (pressed: boolean) => ReactNode;
};

/**
 * The pressed state goes to the children as well as to the style, so that ground and content
 * change colour together. keyPressed comes last and thus also covers a bare key.
 */
function Key({ label, isBare, onPress, children }: KeyProps) {
  const styles = useStyles();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [styles.place, !isBare && styles.key, pressed && styles.keyPressed]}
    >
      {({ pressed }) => children(pressed)}
    </Pressable>
  );
}

const useStyles = themedStyles(({ background, button, dividers, typography }) => {
  // Half of the scaled size is the radius, which makes each place a circle. The keys and the empty
  // place share it, so the columns line up.
  const size = CM.getPoint(72);
  return {
    keypad: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: CM.getPoint(32) },
    entry: { alignItems: 'center', gap: CM.getPoint(20) },
    text: { fontSize: FontManager.small },
    wrong: { color: typography.textError },
    dots: { flexDirection: 'row', gap: 16 },
    dot: { width: 14, height: 14, borderRadius: 7, borderWidth: 1.5, borderColor: dividers.defaultBoarder },
    dotWrong: { borderColor: dividers.errorState },
    dotFilled: { borderColor: button.primaryNormal, backgroundColor: button.primaryNormal },
    keys: { gap: CM.getPoint(16) },
    row: { flexDirection: 'row', gap: CM.getPoint(24) },
    place: { width: size, height: size, alignItems: 'center', justifyContent: 'center', borderRadius: size / 2 },
    key: { backgroundColor: background.whiteOverlay },
    keyPressed: { backgroundColor: button.primaryNormal },
    digit: { fontSize: FontManager.header },
    digitPressed: { color: typography.textWhite },
  };
});
