import type { ReactNode } from 'react';
import { type GestureResponderEvent, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { chosenState } from './chosenState';
import { buttonRole, fingersOnly } from './Touchable';
import { shadows } from './theme/shadows';
import { themedStyles } from './theme/themedStyles';

type PlainCardProps = { style?: StyleProp<ViewStyle>; children?: ReactNode; testID?: string };

type CardProps = PlainCardProps & {
  /** A green frame. */
  selected?: boolean;
  /** Makes the whole card one touch area. */
  onPress?: (press: GestureResponderEvent) => void;
  /** The card is then no button itself: put its main content into a `CardButton`. */
  holdsButtons?: boolean;
  onBlur?: () => void;
  /** 12 when absent, as "normal"; "large" is 16. */
  radiusSize?: 'normal' | 'large' | number;
  accessibilityLabel?: string;
};

const RADIUS = { normal: 12, large: 16 };

/** The raised white card. It does not dim when it is pressed. */
export function Card({ selected, onPress, holdsButtons, onBlur, radiusSize = 'normal', ...plain }: CardProps) {
  const { style, children, ...rest } = plain;
  const styles = useStyles();
  const borderRadius = typeof radiusSize === 'number' ? radiusSize : (RADIUS[radiusSize] ?? RADIUS.normal);
  const look = [styles.card, { borderRadius }, style];
  const content = (
    <>
      {children}
      {selected && <Frame around={look} />}
    </>
  );
  if (!onPress)
    return (
      <View {...rest} style={look}>
        {content}
      </View>
    );
  const role = holdsButtons ? fingersOnly : { ...buttonRole, ...chosenState(selected) };
  return (
    <Pressable {...role} {...rest} onPress={onPress} onBlur={onBlur} style={look}>
      {content}
    </Pressable>
  );
}

/** Lies over the card's edge: as a border of the card it would take room from the content. */
function Frame({ around }: { around: StyleProp<ViewStyle> }) {
  const { borderRadius, borderWidth = 0 } = StyleSheet.flatten(around) ?? {};
  return <View style={[useStyles().frame, { borderRadius, margin: -borderWidth }]} />;
}

/** The part of a card with buttons that stands for the whole card before keyboards and screen readers. */
export function CardButton({
  selected,
  ...rest
}: PlainCardProps & Pick<CardProps, 'selected' | 'onPress' | 'accessibilityLabel'>) {
  return <Pressable {...buttonRole} {...chosenState(selected)} {...rest} />;
}

/** The look of a card, for content that takes its own touches. */
export function PlainCard({ style, ...rest }: PlainCardProps) {
  return <View {...rest} style={[useStyles().card, style]} />;
}

const useStyles = themedStyles(({ background, dividers }) => ({
  card: { padding: 12, borderRadius: RADIUS.normal, backgroundColor: background.white, ...shadows.card },
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none', borderWidth: 1, borderColor: dividers.complete },
}));
