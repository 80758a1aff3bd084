import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = {
  if?: boolean;
  children?: ReactNode;
  /** Shown in place of the children. Only an element is drawn. */
  fallback?: unknown;
  style?: StyleProp<ViewStyle>;
};

/** Shows its children only while a condition holds. The box around them, with its style, always stays. */
export const When = ({ if: holds, children, fallback, style }: Props) => (
  <View style={style}>{holds ? children : isValidElement(fallback) ? fallback : null}</View>
);
