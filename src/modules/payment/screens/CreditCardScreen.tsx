/*
 * Shows a scrolling column of four CreditCardView elements, which get no props from here. The safe
 * area wrapper is told to leave out the top and bottom edges.
 */
import { StyleSheet } from 'react-native';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { Colum } from '@/common/components/Base/layout/Row';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { CreditCardView } from '../components/CreditCardView';

/** The member's saved cards. */
export const CreditCardScreen = () => (
  <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
    <ScrollViewWapper>
      <MainLayout>
        <Colum style={styles.cards}>
          <CreditCardView />
          <CreditCardView />
          <CreditCardView />
          <CreditCardView />
        </Colum>
      </MainLayout>
    </ScrollViewWapper>
  </SafeAreaWrapperContent>
);

/**
 * The gap separates neighbouring cards only; the vertical padding of the same size gives the first
 * and last card equal room at the ends.
 */
const styles = StyleSheet.create({ cards: { gap: 8, paddingVertical: 8 } });
