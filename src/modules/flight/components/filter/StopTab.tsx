/*
 * Filters a leg by the kind of stop, its duration and the airports stopped at. The choices are
 * read from and written to the filter store, with the leg passed along to say which flight is
 * meant. The kind of stop also steers the page: choosing direct flights hides the airport list.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { FilterTitle } from '@/common/components/UI/filter/FilterTitle';
import { RangeChoice } from '@/common/components/UI/filter/RangeChoice';
import { SubTitle } from '@/common/components/UI/SubTitle';
import { useTranslation } from '@/core/locale/useTranslation';
import { Stop } from '../../models/trip/Stop';
import { FilterPage, type FilterTabProps } from './FilterPage';
import { StopPoint } from './StopPoint';
import { ToggleSelectTap } from './ToggleSelectTap';

/**
 * Replaces NaN and the infinities by a fallback and keeps any finite number, 0 included. A default
 * range of [Infinity, -Infinity], for example, becomes the bounds [0, 1].
 */
const finite = (value: number, otherwise: number) => (Number.isFinite(value) ? value : otherwise);

/** The choice of stops: how many, how long and where. */
export const StopTab = observer(function StopTab({ stores, type: leg }: FilterTabProps) {
  const { FlightFilterUIStore: filter } = stores.FlightRootStore;
  const { t } = useTranslation();
  // Taken once per mount, so the rows keep their order while airports are ticked.
  const [airports] = useState(() => filter.allStopPointsList(leg));
  const stopType = filter.stopType(leg);
  const selected = filter.stopPointSelected(leg);
  // Goes to isDefaultRange as it is; just the bounds given to RangeChoice pass through finite, and
  // a leg with a single duration gets no bounds at all.
  const whole = filter.defaultDurationStop(leg);
  const duration = filter.durationStop(leg);
  // The airport part needs at least one airport and a stop type other than Direct; an undefined
  // type shows it too. Comparing the length with 0 gives a boolean, whereas a bare 0 would be
  // rendered as text outside a Text. The code is both the React key and what the store is told, so
  // it must be unique in the list.
  return (
    <FilterPage stores={stores} type={leg}>
      <FilterTitle>{t('flight.filter.title.stop.type')}</FilterTitle>
      <SubTitle>{t('flight.filter.subtitle.stop.type')}</SubTitle>
      <ToggleSelectTap
        types={[
          { name: Stop.Direct, text: t('flight.direct') },
          { name: Stop.OneStop, text: t('flight.one.stop') },
          { name: Stop.TwoUpStop, text: t('flight.muti.stop') },
        ]}
        selected={stopType}
        onPress={(stop) => filter.setStopType(stop, leg)}
      />
      <FilterTitle>{t('flight.filter.title.duration.stop')}</FilterTitle>
      <SubTitle>{t('flight.filter.subtitle.duration.stop')}</SubTitle>
      <RangeChoice
        label={t('flight.filter.title.duration.stop')}
        bounds={filter.isHasOnlyOneduration(leg) ? undefined : [finite(whole[0], 0), finite(whole[1], 1)]}
        value={duration}
        onChange={(range) => filter.setDurationStop(range, leg)}
        text={filter.durationStopText(leg)}
        isDefault={filter.isDefaultRange(duration, whole)}
      />
      {stopType !== Stop.Direct && airports.length > 0 && (
        <>
          <Divider />
          <FilterTitle style={styles.title}>{t('flight.filter.title.stop.point')}</FilterTitle>
          <View style={styles.all}>
            <SubTitle style={styles.fill}>{t('flight.filter.subtitle.stop.point')}</SubTitle>
            <CheckBox
              text={t('flight.filter.text.choose.all')}
              value={filter.isSelectStopPointAll(leg)}
              onPress={() => filter.stopPointSelectAll(leg)}
            />
          </View>
          {airports.map(({ code, name, country }, n) => (
            <View key={code}>
              {n > 0 && <Divider />}
              <StopPoint
                tagText={code}
                titleText={country.name}
                subTitleText={name}
                selected={selected.includes(code)}
                onPress={() => filter.setStopPointSelect(code, leg)}
              />
            </View>
          ))}
        </>
      )}
    </FilterPage>
  );
});

const styles = StyleSheet.create({
  title: { marginTop: 16 },
  all: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 4 },
  fill: { flex: 1 },
});
