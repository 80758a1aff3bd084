/*
 * Lays a bar over the top of the page, with a white layer whose opacity the caller drives through
 * fillStyle. It keeps no visible state: whether the tour is liked or the contact is open comes in
 * as props, and presses go out through the callbacks. The row of buttons also reports its place
 * after layout, so that the caller can aim an animation at it. Only the heart has press handling
 * of its own.
 */
import { type ComponentProps, useRef } from 'react';
import type { LayoutChangeEvent, PressableProps } from 'react-native';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ImageManager } from '@/common/assets/ImageManager';
import { chosenState } from '@/common/components/Base/chosenState';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { shadows } from '@/common/components/Base/theme/shadows';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import type { Point } from '@/common/components/UI/contact/ContactBubble';
import { Navbar } from '@/common/components/UI/landing/Navbar';
import { useInsets } from '@/common/functions/hook/useInsets';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  /** Fades the white behind its buttons in, as the page is scrolled. */
  fillStyle: ComponentProps<typeof Animated.View>['style'];
  /**
   * Decides both the heart's colour and the chosen state given to the button.
   */
  isLiked: boolean;
  isPhoneActived: boolean;
  onBackward: () => void;
  onPhone: () => void;
  onLikePress: () => void;
  onShare: () => void;
  /** Where its buttons are: the contact bubble goes there when it closes. */
  onSetCoordinate: (point: Point) => void;
};

/** The bar of a tour's detail: the way back, and round buttons to call, to like and to share. */
export function TourDetailNavbar({ fillStyle, isLiked, isPhoneActived, ...on }: Props) {
  // The rest object "on" holds the five callbacks, since the other three props are taken out by
  // name.
  const { t } = useTranslation();
  const styles = useStyles();
  const { black, complete, error, fillEmpty } = useTheme().color.icon;
  const { top } = useInsets();
  const { icon16, icon24 } = ImageManager.v2;
  // onLayout measures within the bar and not within the window. It runs again when the row's
  // layout changes, so the caller may get more than one point.
  const report = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    on.onSetCoordinate({ x: layout.x, y: layout.y + top + NAVBAR_HEIGHT });

  // The heart answers at the touch. A screen reader presses without one.
  const wasTouched = useRef(false);
  // A tap runs onPressIn, which likes and raises the flag, and then onPress, which sees the flag,
  // skips the call and lowers it: one call in all. A screen reader runs onPress alone, finds the
  // flag down and makes the call there. Without the flag a tap would call onLikePress twice. It is
  // a ref because changing it needs no render.
  const heart = {
    onPressIn() {
      wasTouched.current = true;
      on.onLikePress();
    },
    onPress() {
      if (!wasTouched.current) on.onLikePress();
      wasTouched.current = false;
    },
  };
  // The fill comes first so that the back button and the round buttons are drawn over it. The
  // height includes the top inset, and the contents sit at the bottom, below the status bar.
  return (
    <View style={[styles.bar, { height: top + NAVBAR_HEIGHT }]}>
      <Animated.View style={[styles.fill, fillStyle]} />
      <Navbar onBackward={on.onBackward} backwardIconColor={black} />
      <View onLayout={report} style={styles.buttons}>
        <RoundButton accessibilityLabel={t('contact.open')} {...chosenState(isPhoneActived)} onPress={on.onPhone}>
          <SVGBase xml={icon16.Phone_16px} width={24} height={24} color={isPhoneActived ? complete : fillEmpty} />
        </RoundButton>
        <RoundButton accessibilityLabel={t('hotel.favourite')} {...chosenState(isLiked)} {...heart}>
          <SVGBase xml={ImageManager.icon20.love_like} width={20} height={20} color={isLiked ? error : undefined} />
        </RoundButton>
        <RoundButton accessibilityLabel={t('tour.share')} onPress={on.onShare}>
          <SVGBase xml={icon24.Send_24px} width={20} height={20} color={fillEmpty} />
        </RoundButton>
      </View>
    </View>
  );
}

/**
 * Props are spread after the role and hitSlop, so a caller can replace those, but the round style
 * comes last and stays. With 32 of width and a hitSlop of 4 on both sides, a button answers over
 * 40; the gap of 8 between neighbours is just used up, without overlap.
 */
const RoundButton = (props: PressableProps) => (
  <Pressable accessibilityRole="button" hitSlop={4} {...props} style={useStyles().round} />
);

const useStyles = themedStyles(({ background }) => ({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 2,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
  fill: { ...StyleSheet.absoluteFill, backgroundColor: background.white, ...shadows.card },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 8, height: NAVBAR_HEIGHT, marginRight: 16 },
  round: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: background.white,
    ...shadows.card,
  },
}));
