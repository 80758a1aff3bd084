/*
 * Shows a row for each child with its chosen age and opens SelectAge for the row that is pressed.
 * The ages live in the search store; only which row is being edited, and whether the picker is
 * open, is kept here. The store also goes to the picker, and this observer shows the new age once
 * the store holds it.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Divider } from '@/common/components/Base/Divider';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import type { BaseSearch } from '../../stores/search/BaseSearch';
import { ageText } from './ageText';
import { SelectAge } from './SelectAge';

/** A row a child, to choose its age. */
export const AgeOfChildren = observer(function AgeOfChildren({
  store,
  isModal,
}: {
  store: BaseSearch;
  isModal?: boolean;
}) {
  const { t } = useTranslation();
  const { fillPrimary } = useTheme().color.icon;
  // Index and open flag sit together so that one press sets both in a single update.
  const [edit, setEdit] = useState({ index: 0, isOpen: false });
  if (store.numberOfChildren === 0) return null;

  // Children have no identity beyond their place, so the place is the key. Labels count from 1:
  // index 0 reads as child 1.
  const rows = store.agesChildren.map(({ age }, index) => (
    <Touchable key={String(index)} onPress={() => setEdit({ index, isOpen: true })} style={styles.row}>
      <Text style={styles.child}>{t('hotel.select.age.child', { age: index + 1 })}</Text>
      <TextStyled color="textTextLink">{ageText(age)}</TextStyled>
      <SVGBase xml={ImageManager.v2.icon16.Down_16px} color={fillPrimary} />
    </Touchable>
  ));
  // In a modal the rows scroll within 16% of the screen height: 128 of 800, about three rows of
  // 40. The picker is keyed by child, so another row mounts a fresh one, while closing keeps the
  // index and thus the same picker.
  return (
    <View>
      <Divider />
      <Text weight="semibold" style={styles.title}>
        {t('hotel.select.age.title')}
      </Text>
      {isModal ? (
        <ScrollView nestedScrollEnabled style={{ maxHeight: 0.16 * CM.screenHeight() }}>
          {rows}
        </ScrollView>
      ) : (
        rows
      )}
      <SelectAge
        key={edit.index}
        isOpen={edit.isOpen}
        indexEdit={edit.index}
        store={store}
        onClosse={() => setEdit({ ...edit, isOpen: false })}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  title: { marginTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 40, paddingRight: 12 },
  child: { flex: 1 },
});
