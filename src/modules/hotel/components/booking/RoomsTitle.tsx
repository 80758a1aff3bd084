/*
 * Sets the title with the count of lines on the left and, if known, the total of rooms on the
 * right.
 */
import { StyleSheet, View } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { useTranslation } from '@/core/locale/useTranslation';

/** The title above the lines of a booking. `totalRoom` is told where it is given. */
export function RoomsTitle({ lines, totalRoom }: { lines: number; totalRoom?: number }) {
  const { t } = useTranslation();
  // The total is compared with undefined and not tested for truth, so a total of 0 is still
  // written.
  return (
    <View style={styles.row}>
      <Title text={t('hotel.common.rooms', { count: lines })} textStyle={styles.title} />
      {totalRoom !== undefined && (
        <TextStyled size="extraSmall" weight="semibold" color="textComplete">
          {t('hotel.confirm.room.titile', { count: totalRoom })}
        </TextStyled>
      )}
    </View>
  );
}

/**
 * The negative margin draws what follows 8 closer, taking that much off any gap the parent puts
 * between them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: -8 },
  title: { textTransform: 'capitalize' },
});
