/*
 * Lays out a bottom sheet that asks for a confirmation: a title strip, the caller's content in a
 * scroll area, a strip with the points, and a button below. It holds no state of its own. Closing
 * and submitting are reported to the caller, who must change visible for the sheet to leave. A
 * firm sheet ignores gestures but can still be closed by its close icon or the back button. The
 * points, the unit and the button's props stay together in foot, as they are used in the lower
 * half alone.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  visible: boolean;
  icon: string;
  title: string;
  /**
   * Called by the close icon whether the sheet is firm or not, so it must work in both cases.
   */
  onClose: () => void;
  /** The sheet has left. */
  onGone?: () => void;
  /** A swipe and a tap beside the sheet do nothing. */
  isFirm?: boolean;
  /** The figure of the points strip, and its unit. */
  points: string;
  /**
   * Printed after the figure with a space between, so it should bring no space of its own.
   */
  unit: string;
  /** Stands between that strip and the button. */
  total?: ReactNode;
  button: string;
  /**
   * Blocks the submit button alone. The close icon goes on working.
   */
  disable?: boolean;
  /**
   * Does not close the sheet. The caller decides when it goes, for instance once the work has
   * begun.
   */
  onSubmit: () => void;
  children: ReactNode;
};

/**
 * Handed to a firm sheet in place of onClose, so that a tap beside it changes nothing. The back
 * button is then wired to the real onClose through modalProps, or it would be dead as well.
 */
const stay = () => {};

/** The last look before points move: a transfer, a top-up, a redeem code. */
export function ConfirmSheet({ visible, icon, title, onClose, onGone, isFirm, total, children, ...foot }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const colours = useTheme().color.icon;
  const { icon24, icon32 } = ImageManager.v2;
  return (
    <ModalBottom
      visible={visible}
      onClose={isFirm ? stay : onClose}
      onModalHide={onGone}
      modalProps={isFirm ? { swipeDirection: null, onBackButtonPress: onClose } : undefined}
      containerStyle={styles.sheet}
    >
      <View style={styles.white}>
        <Row style={styles.strip}>
          <SVGBase xml={icon} color={colours.fillPrimary} />
          <TextStyled role="heading" aria-level={2} weight="bold" size="small" style={styles.wide}>
            {title}
          </TextStyled>
          <Touchable accessibilityLabel={t('common.close')} hitSlop={10} onPress={onClose}>
            <SVGBase xml={icon24.Close_24px} />
          </Touchable>
        </Row>
        <ScrollView tabIndex={0} showsVerticalScrollIndicator={false} style={styles.body}>
          {children}
        </ScrollView>
        <Row style={styles.strip}>
          <SVGBase xml={icon32.Bonus_Fill_32px} color={colours.pending} />
          <Text style={styles.wide}>{t('kudora.point.show.with.colon')}</Text>
          <Text>
            <TextStyled weight="bold" size="header">
              {foot.points}
            </TextStyled>
            {` ${foot.unit}`}
          </Text>
        </Row>
        {total}
      </View>
      <Button
        type="outline"
        size="large"
        text={foot.button}
        disabled={foot.disable}
        onPress={foot.onSubmit}
        containerStyle={styles.bar}
        style={styles.button}
      />
    </ModalBottom>
  );
}

/**
 * Both the white part and the scroll area may shrink, and the scroll area does not grow. Short
 * content therefore gives a low sheet, while long content scrolls between the title and the points
 * strip instead of pushing the button off the screen.
 */
const useStyles = themedStyles(({ background, button }) => ({
  sheet: { backgroundColor: button.primaryNormal, overflow: 'hidden' },
  white: { flexShrink: 1, backgroundColor: background.white },
  strip: { alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  wide: { flex: 1 },
  body: { flexGrow: 0, flexShrink: 1 },
  bar: { padding: 16 },
  button: { backgroundColor: button.white },
}));
