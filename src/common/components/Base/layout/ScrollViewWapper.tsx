/*
 * A scroll view that can pad the end of its content by the height of the phone's lower bar.
 */
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useInsets } from '@/common/functions/hook/useInsets';

export type ScrollViewWapperProps = ScrollViewProps & {
  /** Room for the phone's lower bar below the content. */
  useInsetBottom?: boolean;
};

/**
 * The caller's `contentContainerStyle` comes last, so its own `paddingBottom` replaces the inset.
 */
export function ScrollViewWapper({ useInsetBottom, contentContainerStyle, ...rest }: ScrollViewWapperProps) {
  const { bottom } = useInsets();
  return (
    <ScrollView
      {...rest}
      contentContainerStyle={[useInsetBottom && { paddingBottom: bottom }, contentContainerStyle]}
    />
  );
}
