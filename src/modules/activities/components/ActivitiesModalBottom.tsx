/*
 * Wraps the shared bottom sheet and puts an optional header above the children. Everything but the
 * header, style and children goes to the sheet unchanged, and the cross calls the same `onClose`
 * that the sheet receives.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  visible: boolean;
  onClose: () => void;
  onModalHide?: () => void;
  /**
   * The header is drawn when `title` is anything but undefined: an empty object gives no header,
   * while an empty string still gives the bar with its cross. Without a header no cross is drawn,
   * so the sheet or its children must offer the way to close.
   */
  header?: { title?: string };
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A sheet from the lower edge, with a title and a cross when it is given a header. */
export function ActivitiesModalBottom({ header, style, children, ...sheet }: Props) {
  const styles = useStyles();
  const { t } = useTranslation();
  return (
    <ModalBottom {...sheet} containerStyle={style}>
      {header?.title !== undefined && (
        <View style={styles.header}>
          <Text role="heading" aria-level={2} weight="bold" style={styles.title}>
            {header.title}
          </Text>
          <Touchable accessibilityLabel={t('activities.sheet.close')} hitSlop={10} onPress={sheet.onClose}>
            <SVGBase xml={ImageManager.v2.icon24.Close_24px} />
          </Touchable>
        </View>
      )}
      {children}
    </ModalBottom>
  );
}

/**
 * The title takes all the free width, which keeps the cross at the edge however short the title
 * is.
 */
const useStyles = themedStyles(({ typography }) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  title: { flex: 1, fontSize: FontManager.textSmall, color: typography.textTextLink },
}));
