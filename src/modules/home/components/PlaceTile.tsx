import { memo } from 'react';
import { View } from 'react-native';
import { FontManager } from '@/common/components/Base/FontManager';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/themedStyles';
import { Picture } from './Picture';

type Props = {
  picture: string;
  title?: string;
  subTitle?: string;
  /** The second line first. */
  isReversed?: boolean;
  onPress?: () => void;
};

/** A small picture of a place with its name. */
export const PlaceTile = memo(function PlaceTile({ picture, title = '', subTitle = '', isReversed, onPress }: Props) {
  const styles = useStyles();
  return (
    <Touchable disabled={!onPress} onPress={onPress} style={styles.tile}>
      <Picture uri={picture} width={63} height={63} radius={12} />
      <View style={[styles.texts, isReversed && styles.reversed]}>
        <Text centered weight="semibold" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text centered numberOfLines={1} style={styles.subTitle}>
          {subTitle}
        </Text>
      </View>
    </Touchable>
  );
});

const useStyles = themedStyles(({ typography }) => ({
  tile: { width: 72, alignItems: 'center' },
  texts: { alignSelf: 'stretch', marginTop: 8 },
  reversed: { flexDirection: 'column-reverse' },
  title: { fontSize: FontManager.bage },
  subTitle: { fontSize: FontManager.bage, color: typography.textBody },
}));
