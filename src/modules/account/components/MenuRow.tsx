/*
 * Draws one line of a menu from its props alone, without state of its own. The flags are first
 * reduced to the text at the right, whether presses count, and one quiet colour; the row is then
 * drawn from these. Greying affects both presses and colours, while `disabled` affects only
 * presses.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  icon: ReactNode;
  label: string;
  /**
   * Already translated, unlike the text that `comingSoon` puts in its place.
   */
  value?: string;
  /** The label keeps its room, and the value is cut short. */
  hasLongValue?: boolean;
  /** The row is for members only, and nobody is signed in. */
  greyed?: boolean;
  /** Takes no presses, and looks as ever. */
  disabled?: boolean;
  /**
   * Shows the "coming soon" text instead of `value` and quietens the label. It does not stop
   * presses: for that, `disabled` or `greyed` must be set too.
   */
  comingSoon?: boolean;
  withoutChevron?: boolean;
  onPress: () => void;
};

/** A line of the account's menus: picture, label, what is set now. */
export function MenuRow(props: Props) {
  const { icon, label, value, hasLongValue, greyed, disabled, comingSoon, withoutChevron, onPress } = props;
  const { t } = useTranslation();
  const colors = useTheme().color.icon;
  const shown = comingSoon ? t('account.menu.text.coming.soon') : value;
  const isOff = greyed || disabled;
  // The text at the right has this colour in every state, the label only when greyed or coming
  // soon. A row that is both gets 'textDisable', as greying is tested first.
  const quiet = greyed ? 'textDisable' : 'textBody';
  return (
    <Touchable disabled={isOff} aria-disabled={isOff} onPress={onPress} style={styles.row}>
      {icon}
      <TextStyled
        size="textSmall"
        weight="medium"
        numberOfLines={1}
        color={greyed || comingSoon ? quiet : 'textPrimary'}
        style={hasLongValue ? styles.fixed : styles.label}
      >
        {label}
      </TextStyled>
      <TextStyled size="textSmall" numberOfLines={1} color={quiet} style={hasLongValue ? styles.long : styles.value}>
        {shown}
      </TextStyled>
      {!withoutChevron && (
        <SVGBase xml={ImageManager.icon16.right_main} color={greyed ? colors.disable : colors.black} />
      )}
    </Touchable>
  );
}

/**
 * The two pairs share the width differently. With `label` and `value`, the value takes up to half
 * the row and the label shrinks; with `fixed` and `long`, the label keeps its width and the value
 * gets what is left.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  label: { flexGrow: 1, flexShrink: 1 },
  fixed: { flexShrink: 0 },
  value: { flexShrink: 0, maxWidth: '50%', textAlign: 'right' },
  long: { flex: 1, textAlign: 'right' },
});
