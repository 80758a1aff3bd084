/*
 * Lays out one row with a running price and a submit button, in a light or a dark dress. The props
 * are split in two: the button's go to `Button`, and the rest goes on to `Price`. While `loading`
 * is set, a busy mark takes the place of `Price` and the button stays as it is. `MainPriceBar`
 * uses this row in its dark mode.
 */
import type { ComponentRef, Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button, type ButtonProps } from '@/common/components/Base/Button';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/** The running price as a bar shows it: texts that are ready to read. */
export type PriceContent = {
  /**
   * Shown as it comes; nothing here formats or rounds it.
   */
  value?: string;
  /**
   * Follows the value in smaller type after a space: "1,200" and "THB" read "1,200 THB".
   */
  currency?: string;
  /** A second line. */
  subValue?: string;
  /** What a press on the amount opens is open: the chevron points up. */
  visibled?: boolean;
  /** Without it the amount takes no touches and has no chevron. */
  onPress?: () => void;
  /** The amount's view, for a screen that leads the focus to an amount without `onPress`. */
  view?: Ref<ComponentRef<typeof Touchable>>;
};

export type PriceBarButtonProps = Pick<ButtonProps, 'icon' | 'iconsize' | 'iconColors' | 'iconActiveColors'> & {
  /**
   * The button's press; `onPress` belongs to the amount.
   */
  onSubmit?: () => void;
  /**
   * Laid over the button's own style, so it can replace the width of 144.
   */
  styleButton?: StyleProp<ViewStyle>;
};

type Props = PriceContent &
  PriceBarButtonProps & {
    /** "light" when absent. */
    mode?: 'light' | 'dark';
    /**
     * There is no default here; `MainPriceBar` fills in a translated text before it passes this
     * on.
     */
    textButton?: string;
    /**
     * Stops the button only; whether the amount can be pressed depends on `onPress` alone.
     */
    disabled?: boolean;
    /** A busy mark in place of the amount. */
    loading?: boolean;
  };

/** The amount on the left and the screen's main button on the right. */
export function MainContentPriceBar(props: Props) {
  const { mode = 'light', textButton, onSubmit, disabled, styleButton, loading, ...rest } = props;
  // What is left in `price` goes to `Price` as a whole. A new field of `PriceContent` therefore
  // arrives there by itself, while a new button prop must be picked out here and handed to
  // `Button`, or it ends up in `Price` unused.
  const { icon, iconsize, iconColors, iconActiveColors, ...price } = rest;
  const styles = useStyles();
  // `rowLight` overrides only the top padding and the ground of `row`. The busy mark gets its
  // white, padded disc only in dark mode, where the ground is coloured.
  return (
    <View style={[styles.row, mode === 'light' && styles.rowLight]}>
      <View style={styles.price}>
        {loading ? (
          <View style={mode === 'dark' && styles.busy}>
            <LoadingView />
          </View>
        ) : (
          <Price {...price} dark={mode === 'dark'} />
        )}
      </View>
      <Button
        type="solid"
        size="small"
        mode={mode === 'dark' ? mode : undefined}
        text={textButton}
        onPress={onSubmit}
        disabled={disabled}
        style={[styles.button, styleButton]}
        icon={icon}
        iconsize={iconsize}
        iconColors={iconColors}
        iconActiveColors={iconActiveColors}
      />
    </View>
  );
}

/**
 * `onPress` decides how the amount behaves. With it, the amount can be pressed, shows the chevron
 * and tells screen readers whether it is expanded. Without it, the touch is disabled,
 * `aria-expanded` stays undefined, and only then is `view` attached as the ref.
 */
function Price({ value, currency, subValue, visibled, onPress, view, dark }: PriceContent & { dark: boolean }) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { Up_16px, Down_16px } = ImageManager.v2.icon16;
  return (
    <Touchable
      {...(!onPress && { ref: view })}
      disabled={!onPress}
      onPress={onPress}
      aria-expanded={onPress && !!visibled}
    >
      <View style={styles.line}>
        <Text weight="semibold" style={[styles.value, dark && styles.white]}>
          {value}
          <Text weight="medium" style={[styles.small, dark && styles.white]}>
            {` ${currency ?? ''}`}
          </Text>
        </Text>
        {onPress && (
          <SVGBase
            xml={visibled ? Up_16px : Down_16px}
            width={16}
            height={16}
            color={icon.strokeWhite}
            style={styles.chevron}
          />
        )}
      </View>
      <Text weight="medium" style={[styles.small, dark && styles.white]}>
        {subValue}
      </Text>
    </Touchable>
  );
}

/**
 * The minimum height of 56 keeps the row from collapsing when the busy mark and the amount change
 * places. `price` and `value` may shrink, so a long amount gives way to the button instead of
 * pushing it out of the row.
 */
const useStyles = themedStyles(({ button, typography }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: button.primaryNormal,
  },
  rowLight: { paddingTop: 0, backgroundColor: button.white },
  price: { flexShrink: 1, minHeight: 56, alignItems: 'flex-start', justifyContent: 'center' },
  busy: { padding: 6, borderRadius: 26, backgroundColor: button.white },
  line: { flexDirection: 'row', alignItems: 'center' },
  value: { flexShrink: 1, fontSize: FontManager.body, color: typography.textButton },
  small: { fontSize: FontManager.extraSmall, color: typography.textBody },
  white: { color: typography.textWhite },
  chevron: { marginLeft: 4 },
  button: { width: 144 },
}));
