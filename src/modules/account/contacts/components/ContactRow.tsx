/*
 * Draws an entry as an outlined pill with an icon, its text and, if there is a handler, a button
 * for more. The presence of `defaultText` decides both the colour of the outline and icon and the
 * line below.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  icon: string;
  /**
   * Also part of the button's spoken label, so that a screen reader can tell the rows' buttons
   * apart.
   */
  text: string;
  /** The row only says that the list is empty. */
  isPlaceholder?: boolean;
  /** Marks the row as the default, and stands below it. */
  defaultText?: string;
  /**
   * Without it the row has no button, as for the placeholder and the default entry.
   */
  onMore?: () => void;
};

/** A number or an address of the account. */
export function ContactRow({ icon, text, isPlaceholder, defaultText, onMore }: Props) {
  const { t } = useTranslation();
  // An empty `defaultText` counts as none, both here and for the line below the pill.
  const color = defaultText ? ColorManager.complete : ColorManager.neutral2;
  return (
    <View>
      <View style={[styles.pill, { borderColor: color }]}>
        <SVGBase xml={icon} color={color} />
        <TextStyled size="textSmall" color={isPlaceholder ? 'textPlaceholder' : 'textPrimary'} style={styles.text}>
          {text}
        </TextStyled>
        {onMore && (
          <Touchable accessibilityLabel={t('account.contact.more', { value: text })} hitSlop={10} onPress={onMore}>
            <SVGBase xml={ImageManager.v2.icon24.more_24px} color={ColorManager.black} />
          </Touchable>
        )}
      </View>
      {!!defaultText && (
        <TextStyled size="extraSmall" color={color} style={styles.default}>
          {defaultText}
        </TextStyled>
      )}
    </View>
  );
}

/**
 * The radius is half of `minHeight`, which makes the ends of a one-line row fully round. `flex: 1`
 * with `minWidth: 0` lets a long text shrink and wrap, so it does not push the button out of the
 * row.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 22,
  },
  text: { flex: 1, minWidth: 0 },
  default: { marginTop: 2, marginLeft: 16 },
});
