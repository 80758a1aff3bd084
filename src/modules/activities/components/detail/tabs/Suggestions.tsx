/*
 * Shows a sideways row of ten cards under a title, all of them drawn from the same sample and in
 * the current currency.
 */
import { StyleSheet } from 'react-native';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { localeSuggestions } from '../../../locale/discovery';
import { PopularCard } from '../../PopularCard';
import { SideRow } from '../../SideRow';
import { Block } from './Block';
import { sampleSuggestion } from './samples';

/**
 * The texts "0" to "9" serve as React keys, since the repeated sample has nothing to tell one card
 * from another.
 */
const CARDS = Array.from({ length: 10 }, (_, place) => `${place}`);

export function Suggestions() {
  const { t } = useTranslation();
  return (
    <Block title={t(localeSuggestions.title)}>
      <SuggestionsItem />
    </Block>
  );
}

const SuggestionsItem = () => (
  <SideRow tabIndex={0} style={styles.toTheEdges}>
    {CARDS.map((key) => (
      <PopularCard key={key} popular={sampleSuggestion} currency={CurrencyManager.currency} />
    ))}
  </SideRow>
);

/**
 * The negative margin takes back side padding of the same size, so that the row can scroll to the
 * edges.
 */
const styles = StyleSheet.create({ toTheEdges: { marginHorizontal: -MAIN_PADDINGHORIZONTAL } });
