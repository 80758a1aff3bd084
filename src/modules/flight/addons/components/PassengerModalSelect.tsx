/*
 * Wraps a choice in a popup headed by the passenger's name and a close button. The caller owns the
 * visibility: popup and button both report through onClose, and it is up to the caller to turn
 * isVisible off. The title goes into the popup's label, joined with the passenger's name, and is
 * not drawn in the heading.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { Popup } from '@/common/components/UI/Popup';
import { useTranslation } from '@/core/locale/useTranslation';
import type { Passenger } from '../../models/booking/Passenger';
import { shortName } from '../models/addonTexts';
import { PassengerHeading } from './PassengerHeading';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** What is chosen, for a screen reader. */
  title: string;
  passenger: Passenger;
  typeIndex: string;
  bgColor?: string;
  /** When false, it lies inside the screen, and other screens can open over it. */
  coverScreen?: boolean;
  children: ReactNode;
};

/** The dialog of one passenger's choice. */
export function PassengerModalSelect(props: Props) {
  const { isVisible, onClose, title, passenger, typeIndex, bgColor, coverScreen = true, children } = props;
  const { t } = useTranslation();
  const { background, typography } = useTheme().color;
  // Capped at five sixths of the screen, so a height of 900 allows 750 and some of the screen
  // stays in view.
  const box = { maxHeight: CM.screenHeight() / 1.2, backgroundColor: bgColor ?? background.white };
  return (
    <Popup
      visible={isVisible}
      onClose={onClose}
      label={`${title}, ${shortName(passenger)}`}
      coverScreen={coverScreen ? undefined : false}
      containerStyle={box}
    >
      <View style={styles.head}>
        <PassengerHeading passenger={passenger} name={shortName(passenger)} typeIndex={typeIndex}>
          <Touchable accessibilityLabel={t('common.close')} onPress={onClose} style={styles.close}>
            <SVGBase xml={ImageManager.v2.icon16.Close_16px} color={typography.textBody} />
          </Touchable>
        </PassengerHeading>
      </View>
      {children}
    </Popup>
  );
}

/**
 * The cross ends 16 from the right edge, 2 from the head and 14 from its own padding, which
 * matches the 16 on the left and still gives the finger a wider target.
 */
const styles = StyleSheet.create({
  head: { paddingTop: 4, paddingLeft: 16, paddingRight: 2 },
  close: { padding: 14 },
});
