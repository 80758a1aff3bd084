/*
 * Gives the filter pages a common frame: a scrolling page with a card that names the leg, and the
 * page's own controls below it. The flight text comes from the filter store and the title from the
 * translations, both picked by the type prop. The exported props type is what the tabs themselves
 * take, and they pass stores and type on to the frame.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { RootStore } from '@/app/RootStore';
import { Card } from '@/common/components/Base/Card';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import type { TabPageProps } from '@/common/components/Base/tabs/NewTabView';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import type { FlightScreenProps } from '../../routes';
import { FilterCardContent } from './FilterCardContent';

/** What every page of the filter screen gets. */
export type FilterTabProps = FlightScreenProps<'FlightFilter'> &
  TabPageProps & {
    stores: RootStore;
    /** The leg. */
    type: JourneyDirectionEnum;
  };

/**
 * Narrowed to two fields, so that a tab need not hand on its navigation and tab props.
 */
type Props = Pick<FilterTabProps, 'stores' | 'type'> & { children: ReactNode };

/** A filter page under the leg that it is about. */
export const FilterPage = observer(function FilterPage({ stores, type, children }: Props) {
  const { departFlight, returnFlight } = stores.FlightRootStore.FlightFilterUIStore;
  const { t } = useTranslation();
  // Any value other than DEPARTURE is shown as the return flight.
  const isDeparture = type === JourneyDirectionEnum.DEPARTURE;
  return (
    <ScrollViewWapper contentContainerStyle={styles.page}>
      <Card radiusSize="normal" style={styles.leg}>
        <FilterCardContent
          title={t(isDeparture ? 'flight.depart.flight' : 'flight.return.flight')}
          flight={isDeparture ? departFlight : returnFlight}
        />
      </Card>
      {children}
    </ScrollViewWapper>
  );
});

const styles = StyleSheet.create({
  page: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingTop: 4, paddingBottom: 24 },
  leg: { marginBottom: 16 },
});
