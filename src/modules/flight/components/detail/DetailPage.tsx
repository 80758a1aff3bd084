import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RootStore } from '@/app/RootStore';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import type { TabPageProps } from '@/common/components/Base/tabs/NewTabView';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import type { FlightParams, FlightScreenProps } from '../../routes';

/** The detail stands in two stacks: over the result list, and over whatever shows a booking. */
export type DetailScreenProps = {
  navigation: FlightScreenProps<'FlightDetail'>['navigation'];
  route: { params?: Partial<FlightParams['FlightDetail']> };
};

/** What every tab of the flight detail gets. */
export type DetailTabProps = DetailScreenProps & TabPageProps & { stores: RootStore };

export const DetailPage = ({ children }: { children: ReactNode }) => (
  <ScrollViewWapper tabIndex={0} useInsetBottom showsVerticalScrollIndicator={false}>
    <View style={styles.page}>{children}</View>
  </ScrollViewWapper>
);

const styles = StyleSheet.create({ page: { gap: 16, paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: 24 } });
