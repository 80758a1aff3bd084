import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CM } from '@/common/components/Base/theme/CM';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { Rect, Skeleton } from '@/platform/views/Skeleton';
import { ButtonSeeMore } from '../sections/ButtonSeeMore';
import { HotelSectionTitle } from '../sections/HotelSectionTitle';
import { Liner } from '../sections/Liner';

/** Sections wait for the page's content, and are memoised on their part of it. */
export type Loading = { isLoad: boolean };

type Props = {
  title?: string;
  /** Without it there is no "see more". */
  onSeeMore?: () => void;
  children?: ReactNode;
};

/** A part of the hotel's page, from its heading to its closing line. */
export const Section = ({ title, onSeeMore, children }: Props) => (
  <View>
    {!!title && (
      <View style={styles.heading}>
        <HotelSectionTitle text={title} style={styles.title} />
        {onSeeMore && <ButtonSeeMore isShow subject={title} onPress={onSeeMore} />}
      </View>
    )}
    {children}
    <Liner />
  </View>
);

export function SectionSkeleton({ height }: { height: number }) {
  const width = CM.getScreenWidthWithMainPadding();
  return (
    <Section>
      <Skeleton {...ColorManager.skeleton} speed={2} width={width} height={height}>
        <Rect x={0} y={0} width={width} height={height} rx={10} />
      </Skeleton>
    </Section>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, marginBottom: 12 },
  title: { flexShrink: 1, marginBottom: 0 },
});
