/*
 * Turns the typed text into a scrolling list of rows, and a press on a row hands its suggestion to
 * the caller. Taps are let through while the keyboard is up, so the first one chooses a row
 * instead of just closing the keyboard.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSuggestions } from '@/common/functions/hook/useSuggestions';
import { MAIN_PADDINGBOTTOM, MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { suggestInterests } from '../../managers/suggestInterests';
import type { ModelAutoComplete } from '../../models/ModelAutoComplete';
import { SuggestionRow } from './SuggestionRow';

type Props = { text: string; onChoose: (suggestion: ModelAutoComplete) => void };

/** What the typed text may mean. */
export function Suggestions({ text, onChoose }: Props) {
  // This is the common hook, which is given its source as the second argument, not the
  // `useSuggestions` of this folder.
  const { suggestions } = useSuggestions(text.trim(), suggestInterests);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
      {suggestions?.map((each) => (
        <SuggestionRow
          key={[each.type, each.activityId, each.title, each.country].join()}
          suggestion={each}
          onPress={() => onChoose(each)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 8, paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: MAIN_PADDINGBOTTOM },
});
