/*
 * Sets a title beside the tours' picture, with room for children below the title. Whether
 * `duration` is passed decides between a section's title and a smaller bold heading.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  title: string;
  /** Without it the title is that of a section. */
  duration?: string;
  children?: ReactNode;
};

/** Stands over the tour's card, with the tours' picture at its right end. */
export function TourHeading({ title, duration, children }: Props) {
  const styles = useStyles();
  // Undefined and an empty text differ here. Without `duration` a `Title` is drawn; with "" the
  // bold heading stands alone; with "3 days" it is followed by " (3 days)".
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {duration === undefined ? (
          <Title type="normal" text={title} />
        ) : (
          <Text role="heading" aria-level={2} weight="bold">
            {title}
            {!!duration && <Text weight="bold" style={styles.duration}>{` (${duration})`}</Text>}
          </Text>
        )}
        {children}
      </View>
      <SVGBase xml={ImageManager.v2.icon64.Package_tour_64px} width={50} height={50} />
    </View>
  );
}

/**
 * `flex: 1` gives the texts the width that the picture leaves, so a long title wraps instead of
 * pushing it out.
 */
const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  duration: { color: typography.textBody },
}));
