import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Divider } from '@/common/components/Base/Divider';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { FilterTitle } from '@/common/components/UI/filter/FilterTitle';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { AirlineFilterRow } from './AirlineFilterRow';
import type { FilterTabProps } from './FilterPage';

/** Whom to fly with. */
export const AirlinesTab = observer(function AirlinesTab({ stores, type: leg }: FilterTabProps) {
  const { FlightFilterUIStore: filter } = stores.FlightRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  const [airlines] = useState(() => filter.allAirlinesList(leg));
  const [searched, setSearched] = useState('');
  const wanted = searched.toLowerCase();
  const shown = wanted ? airlines.filter(({ keyword }) => keyword?.toLowerCase().includes(wanted)) : airlines;
  const selected = filter.airlineSelected(leg);
  return (
    <ScrollViewWapper keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <TextInput
        editable
        changeRealtime
        value={searched}
        onChangeText={setSearched}
        placeholder={t('flight.input.placeholder.search')}
        iconLeft={ImageManager.v2.icon16.Search_16px}
        componentRight={
          <Touchable hitSlop={12} onPress={() => setSearched('')}>
            <Text style={[styles.clear, !!searched && styles.canClear]}>{t('flight.filter.button.clear.text')}</Text>
          </Touchable>
        }
      />
      <View style={styles.header}>
        <FilterTitle>{t('flight.filter.tab.title.airlines')}</FilterTitle>
        {shown.length === airlines.length && (
          <CheckBox
            text={t('flight.filter.text.choose.all')}
            value={filter.isSelectAirlineAll(leg)}
            onPress={() => filter.setAirlineSelectAll(leg)}
          />
        )}
      </View>
      {shown.map(({ code, name, primaryIconUrl }, n) => (
        <View key={code}>
          {n > 0 && <Divider />}
          <AirlineFilterRow
            selected={selected.includes(code)}
            text={name}
            iconUri={primaryIconUrl}
            onPress={() => filter.setAirlineSelect(code, leg)}
            onPressOnly={() => filter.onPressOnly(leg, code)}
          />
        </View>
      ))}
    </ScrollViewWapper>
  );
});

const useStyles = themedStyles(({ typography }) => ({
  page: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingTop: 4, paddingBottom: 24 },
  clear: { fontSize: FontManager.extraSmall, color: typography.textBody },
  canClear: { color: typography.textPrimary },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 16,
    marginBottom: 4,
  },
}));
