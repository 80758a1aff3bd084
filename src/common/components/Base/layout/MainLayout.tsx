/*
 * Wraps the content of a screen in a `View` with horizontal and bottom padding from shared
 * constants, plus the top inset on request. The caller's `style` comes last and can override
 * these.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useInsets } from '@/common/functions/hook/useInsets';
import { MAIN_PADDINGBOTTOM, MAIN_PADDINGHORIZONTAL } from '@/core/constants';

export type MainLayoutProps = ViewProps & { useInsetTop?: boolean };

/** The padded body of a screen. */
export function MainLayout({ useInsetTop, style, ...rest }: MainLayoutProps) {
  const { top } = useInsets();
  return <View {...rest} style={[styles.body, useInsetTop && { paddingTop: top }, style]} />;
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: MAIN_PADDINGBOTTOM },
});
