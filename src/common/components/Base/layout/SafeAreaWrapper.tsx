import { useMemo } from 'react';
import { type Edge, SafeAreaInsetsContext, SafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context';
import { useInsets } from '@/common/functions/hook/useInsets';

const EDGES: readonly Edge[] = ['top', 'right', 'bottom', 'left'];

export type SafeAreaWrapperProps = Omit<SafeAreaViewProps, 'edges'> & {
  /** The edges that are not padded. */
  noneFocus?: readonly (Edge | '')[];
};

/** The frame of a screen: keeps its content clear of the notch and the phone's bars. */
export function SafeAreaWrapper({ noneFocus, ...rest }: SafeAreaWrapperProps) {
  const insets = useInsets();
  const left = noneFocus?.join();
  const edges = useMemo(() => EDGES.filter((edge) => !left?.split(',').includes(edge)), [left]);
  return (
    <SafeAreaInsetsContext value={insets}>
      <SafeAreaView {...rest} edges={edges} />
    </SafeAreaInsetsContext>
  );
}
