/*
 * Shows a bottom sheet with one radio row per sort option and marks the one at selectIndex. The
 * component holds no choice of its own: a press passes the row's index to onSelect, and the mark
 * moves when the owner sends a new selectIndex. It does not close itself on a press either.
 */
import { Pressable, View } from 'react-native';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGBOTTOM, MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import type { SheetProps } from '../sections/SectionSheet';

/**
 * An option needs only its key, which is both the React key and the translation key of the label,
 * so keys must differ within the list. A selectIndex outside the list leaves every row unmarked.
 */
type Props = SheetProps<readonly { readonly key: string }[]> & {
  selectIndex: number;
  onSelect: (index: number) => void;
};

export function ModalSortPrice({ data, selectIndex, onSelect, ...sheet }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const label = t('hotel.filter.sort.page');
  return (
    <ModalBottom {...sheet} modalProps={{ label }}>
      <View role="radiogroup" aria-label={label} style={styles.list}>
        {data.map(({ key }, index) => {
          const isChosen = index === selectIndex;
          // Later styles win, so a chosen row keeps the chosen background even while it is
          // pressed.
          return (
            <Pressable
              key={key}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => onSelect(index)}
              style={({ pressed }) => [styles.row, pressed && styles.pressed, isChosen && styles.chosen]}
            >
              {({ pressed }) => (
                <TextStyled
                  numberOfLines={1}
                  weight="semibold"
                  size="textSmall"
                  color={isChosen || pressed ? 'textWhite' : 'textPrimary'}
                >
                  {t(key)}
                </TextStyled>
              )}
            </Pressable>
          );
        })}
      </View>
    </ModalBottom>
  );
}

const useStyles = themedStyles(({ icon }) => ({
  list: { gap: 4, padding: MAIN_PADDINGHORIZONTAL, paddingBottom: MAIN_PADDINGBOTTOM },
  row: { height: 40, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 8 },
  pressed: { backgroundColor: '#9fd6a8' },
  chosen: { backgroundColor: icon.complete },
}));
