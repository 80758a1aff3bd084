import { observer } from 'mobx-react-lite';
import { Fragment, useState } from 'react';
import { Pressable, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Divider } from '@/common/components/Base/Divider';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { fingersOnly, Touchable } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { TourAirline } from '../../models/TourAirline';
import { FilterPage } from './FilterPage';

/** Whom to fly with. "Choose all" means the whole list, also while a search narrows its rows. */
export const AirlinesTabView = observer(function AirlinesTabView() {
  const { TourFilterUIStore: filter } = useStores().TourRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  const [searched, setSearched] = useState('');
  const shown = filter.airline.filter(({ airlineName }) => airlineName.includes(searched));
  return (
    <FilterPage>
      <TextInput
        editable
        changeRealtime
        value={searched}
        onChangeText={setSearched}
        placeholder={t('flight.input.placeholder.search')}
        iconLeft={ImageManager.v2.icon16.Search_16px}
        componentRight={
          <Touchable hitSlop={12} onPress={() => setSearched('')}>
            <Text style={!searched && styles.quiet}>{t('flight.filter.button.clear.text')}</Text>
          </Touchable>
        }
      />
      <View style={styles.header}>
        <Title type="normal" text={t('flight.filter.tab.title.airlines')} />
        <CheckBox
          text={t('flight.filter.text.choose.all')}
          value={filter.hasAllAirlines}
          onPress={() => filter.setAirlineSelectAll()}
          textStyle={!filter.hasAllAirlines && styles.quiet}
        />
      </View>
      {shown.map((airline, n) => (
        <Fragment key={airline.airlineCode + airline.airlineName}>
          {n > 0 && <Divider />}
          <AirlineItem
            airline={airline}
            isChosen={filter.airlineSelected.includes(airline.airlineCode)}
            onPress={() => filter.setAirlineSelect(airline.airlineCode)}
          />
        </Fragment>
      ))}
    </FilterPage>
  );
});

function AirlineItem({ airline, isChosen, onPress }: { airline: TourAirline; isChosen: boolean; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Pressable {...fingersOnly} onPress={onPress} style={styles.row}>
      <CheckBox value={isChosen} onPress={onPress} accessibilityLabel={airline.airlineName} />
      <CachedImage source={{ uri: airline.airlineLogo }} resizeMode="contain" style={styles.logo} />
      <Text weight="semibold" numberOfLines={1} style={[styles.name, isChosen && styles.chosen]}>
        {airline.airlineName}
      </Text>
    </Pressable>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  quiet: { color: typography.textBody },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 },
  logo: { width: 28, height: 28 },
  name: { flex: 1 },
  chosen: { color: typography.textComplete },
}));
