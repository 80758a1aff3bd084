import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { NewTabView, TabPage } from '@/common/components/Base/tabs/NewTabView';
import { MAIN_PADDINGBOTTOM, MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import type { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import { allowMock } from '../managers/testMode';
import { DIRECTIONS, directionOf } from '../models/directions';
import type { PassengerRow } from '../stores/AddonUIStore';
import { AddonBanner } from './AddonBanner';
import { KindPriceBar } from './KindPriceBar';
import { kindPictures, type TabbedKind } from './kindPictures';
import { useAddons } from './useAddons';
import { usePassengerInfo } from './usePassengerInfo';

/** What a tab stands for. */
export interface JourneyTab {
  /** The place of its journey in the reservation. */
  readonly index: number;
  readonly direction: JourneyDirectionEnum;
  readonly tabtitle: string;
  /** One fare covers both ways: this is the only tab, and its extras are bought on the first journey. */
  readonly isSameBooking: boolean;
  readonly rows: readonly PassengerRow[];
}

type Props = {
  kind: TabbedKind;
  /** What lies under the banner, on a tab where somebody is offered the kind. */
  renderTab: (tab: JourneyTab) => ReactNode;
  withAirlineIcon?: boolean;
  /** Called in place of buying the picks and leaving at once. */
  onDone?: () => void;
  disabled?: boolean;
  /** The header of a screen that draws its own. */
  header?: ReactNode;
  /** Lies over the whole screen. */
  children?: ReactNode;
};

/** The passenger screen of a kind: a tab for each journey, above the price bar. */
export const KindFrame = observer(function KindFrame(props: Props) {
  const { kind, renderTab, withAirlineIcon, onDone, disabled, header, children } = props;
  const addons = useAddons();
  const navigation = useNavigation();
  const { tabTitle, tabTitleExtends, subTitle, subTitleImage } = usePassengerInfo();
  const { journeys = [], isSplitFlight: isSameBooking = false } = addons.CartStore.reservation ?? {};
  const { banner, unavailable } = kindPictures(kind);
  const buyAndLeave = () => {
    if (!navigation.isFocused()) return; // it is sliding away already
    void addons.addonItemUIStore[kind]?.onSubmit();
    navigation.goBack();
  };
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      {header}
      <View style={styles.fill}>
        <NewTabView>
          {journeys.slice(0, isSameBooking ? 1 : DIRECTIONS.length).map(({ bookingKey, flight }, index) => {
            const direction = directionOf(index);
            const rows = addons.rowsOf(direction);
            const tabtitle = isSameBooking
              ? tabTitleExtends(journeys)
              : tabTitle(flight.fromAirport, flight.destinationAirport);
            const isOffered = rows.some((row) => kind in row.bookingInfo.availableSSRsToPurchaseGroupedByCategory);
            const showsAnyway = allowMock && kind !== 'BAGGAGE' && kind !== 'PRIORITY_BOARDING';
            return (
              <TabPage
                key={bookingKey}
                tabtitle={tabtitle}
                subtitle={subTitle(flight.airlineId)}
                subtitleImage={withAirlineIcon ? subTitleImage(flight.airlineId) : undefined}
              >
                {isOffered || showsAnyway ? (
                  <ScrollViewWapper showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
                    <AddonBanner xml={banner} />
                    {renderTab({ index, direction, tabtitle, isSameBooking, rows })}
                  </ScrollViewWapper>
                ) : (
                  <View testID="unavailable" style={styles.empty}>
                    <SVGBase xml={unavailable} />
                  </View>
                )}
              </TabPage>
            );
          })}
        </NewTabView>
      </View>
      <KindPriceBar kind={kind} disabled={disabled} onDone={onDone ?? buyAndLeave} />
      {children}
    </SafeAreaWrapperContent>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { gap: 16, paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: MAIN_PADDINGBOTTOM },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
