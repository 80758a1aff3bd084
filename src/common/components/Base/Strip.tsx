import { type ReactNode, useEffect } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { scrollByMouse } from '@/platform/screen/mouseScroll';

type Props = { gap: number; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A few cards or pictures beside each other, drawn sideways from edge to edge of the screen. */
export function Strip({ gap, style, children }: Props) {
  useEffect(scrollByMouse, []);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={style}
      contentContainerStyle={[styles.content, { gap }]}
    >
      {children}
    </ScrollView>
  );
}

// The foot leaves room for the shadows of cards.
const styles = StyleSheet.create({
  content: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingTop: 2, paddingBottom: 8 },
});
