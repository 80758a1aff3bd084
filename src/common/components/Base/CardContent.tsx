/*
 * Sets a titled header and the caller's children on a white card. A press handler makes one touch
 * area of everything inside the card's padding, and an edit handler puts a button of its own into
 * the header. When both are given, the heading becomes the button that stands for the card, so
 * that no button holds another. The whole header depends on the title: without it neither the
 * chevron nor the edit button is drawn.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { Button } from './Button';
import { Card, CardButton } from './Card';
import { SVGBase } from './pictures/SVGBase';
import { Title } from './Title';
import { buttonRole, fingersOnly } from './Touchable';
import { useTheme } from './theme/ThemeProvider';

type Props = {
  title?: string;
  /** A press anywhere on the content; also shows a chevron beside the title. */
  onPress?: () => void;
  /** Shows an edit button beside the title. */
  iconRightAction?: () => void;
  iconRight?: string;
  textRight?: string;
  /** The bar before the title is grey. */
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A card with a titled header, as the account's screens are made of. */
export function CardContent({ title, onPress, disabled, containerStyle, children, ...edit }: Props) {
  const { dividers } = useTheme().color;
  const { t } = useTranslation();
  // Also goes before the title in the spoken label: `Change` on a card titled `Address` is read as
  // `Change Address`.
  const action = edit.textRight ?? t('account.profile.edit');
  const heading = (
    <Title
      isCaption={!!onPress} // a button's words, and no heading
      type="normal"
      text={title}
      dividerColor={disabled ? dividers.disableInputBoarder : undefined}
    />
  );
  const content = (
    <>
      {!!title && (
        <View style={styles.header}>
          {onPress && edit.iconRightAction ? <CardButton onPress={onPress}>{heading}</CardButton> : heading}
          {onPress && (
            <View style={styles.atRight}>
              <SVGBase xml={ImageManager.icon16.right_main} />
            </View>
          )}
          {edit.iconRightAction && (
            <Button
              type="clear"
              size="medium"
              text={action}
              accessibilityLabel={`${action} ${title}`}
              iconRight={edit.iconRight ?? ImageManager.v2.icon20.Edit_20px}
              onPress={edit.iconRightAction}
              containerStyle={styles.atRight}
            />
          )}
        </View>
      )}
      {children}
    </>
  );
  // The outer area gives up its button role only when the header really holds the `CardButton`
  // that replaces it. Without a title there is no header, so the area stays a button itself.
  const role = title && edit.iconRightAction ? fingersOnly : buttonRole;
  return (
    <Card style={[styles.card, containerStyle]}>
      {onPress ? (
        <TouchableOpacity {...role} activeOpacity={0.6} onPress={onPress}>
          {content}
        </TouchableOpacity>
      ) : (
        content
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 16 },
  header: { flexDirection: 'row', alignItems: 'center' },
  atRight: { position: 'absolute', right: 0 },
});
