/*
 * Draws one choice of a radio group: an optional flag, an optional code with a dot, the name, and
 * a mark at the end. The row holds no state; the caller says whether it is chosen and changes that
 * on a press. Looks and behaviour are set apart, so that a row can refuse presses without looking
 * unavailable.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dot } from '@/common/components/Base/Dot';
import { Radio } from '@/common/components/Base/inputs/Radio';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  /** The address of a flag. */
  image?: string;
  /** Stands before the name. */
  code?: string;
  name: string;
  /**
   * Reported to screen readers and shown by the default radio; a custom `mark` has to show it by
   * itself.
   */
  isChosen: boolean;
  /** Takes the colour of what cannot be had. */
  greyed: boolean;
  /** Takes no presses. */
  disabled: boolean;
  /** Says so in place of the mark. */
  comingSoon?: boolean;
  /** A radio button when absent. */
  mark?: ReactNode;
  /**
   * Not called while `disabled` is set.
   */
  onPress: () => void;
};

/** A language, a currency or a unit to choose. */
export function OptionRow({ image, code, name, isChosen, greyed, disabled, comingSoon, onPress, ...props }: Props) {
  const { t } = useTranslation();
  const { typography } = useTheme().color;
  // The default applies only to undefined, so passing null leaves the end of the row empty. The
  // radio follows `greyed` and not `disabled`: a chosen currency takes no presses, yet its radio
  // must keep its normal look.
  const { mark = <Radio value={isChosen} disabled={greyed} /> } = props;
  // Shared by the code, the dot and the name, so they grey together. The coming-soon text keeps
  // its own colour.
  const color = greyed ? typography.textDisable : typography.textPrimary;
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isChosen}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={styles.row}
    >
      {!!image && (
        <View style={styles.flagShadow}>
          <CachedImage source={{ uri: image }} resizeMode="cover" style={styles.flag} />
        </View>
      )}
      {!!code && (
        <>
          <TextStyled size="textSmall" weight="semibold" color={color}>
            {code}
          </TextStyled>
          <Dot color={color} style={styles.dot} />
        </>
      )}
      <TextStyled size="textSmall" color={color} numberOfLines={1} style={styles.name}>
        {name}
      </TextStyled>
      {comingSoon ? (
        <TextStyled size="textSmall" color="textBody">
          {t('account.menu.text.coming.soon')}
        </TextStyled>
      ) : (
        mark
      )}
    </Touchable>
  );
}

/**
 * The shadow sits on a wrapper around the flag, with the same corner radius as the picture. `flex:
 * 1` on the name pushes the mark to the end and makes a long name give way instead of the mark.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 40 },
  flagShadow: { marginRight: 4, borderRadius: 2, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)' },
  flag: { width: 28, height: 18, borderRadius: 2 },
  dot: { width: 2, height: 2 },
  name: { flex: 1 },
});
