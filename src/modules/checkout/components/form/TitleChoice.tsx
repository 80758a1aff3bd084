/*
 * Lets the traveller pick a title from a bar of chips and shows the bar as a required field with
 * its own error text. The choice belongs to the owner: it comes in as `selectedIndex` and a tap
 * goes out through `onSelect`. A heading and a caption can each be left out.
 */
import { StyleSheet, View } from 'react-native';
import { Field } from '@/common/components/Base/inputs/Field';
import { useFieldMode } from '@/common/components/Base/inputs/FormGuide';
import { Title } from '@/common/components/Base/Title';
import { SegmentControlBar } from '@/common/components/UI/SegmentControlBar';
import { useTranslation } from '@/core/locale/useTranslation';
import type { TitleChip } from '../../models/titleChips';

type Props = {
  titles: readonly TitleChip[];
  /** -1 for none. */
  selectedIndex: number;
  /** Called also for the chosen one. */
  onSelect: (index: number) => void;
  /** The heading of the section that the titles open. */
  heading?: string;
  /** Names the titles as a field. */
  caption?: string;
};

/** "Mr, Mrs, Ms" */
export function TitleChoice({ titles, selectedIndex, onSelect, heading, caption }: Props) {
  const { t } = useTranslation();
  // Index 0 is a real choice, so the field counts as filled from 0 upwards and as missing at -1. A
  // tap reports the chip's `value`, not its place in `titles`, so the two must agree for the
  // owner's index to mark the right chip.
  return (
    <View>
      {!!heading && <Title type="normal" text={heading} style={!!caption && styles.heading} />}
      <Field
        useAsterisk
        title={caption}
        titleStyle={styles.caption}
        mode={useFieldMode({ isNeeded: true }, selectedIndex >= 0)}
        errorMessage={t('passenger.form.passenger.title.error.message')}
        errorMessageStyle={styles.error}
      >
        <SegmentControlBar
          data={titles}
          selectedIndex={selectedIndex}
          itemWidth={72}
          onSelect={({ value }) => onSelect(value)}
        />
      </Field>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: 12 },
  caption: { marginBottom: 0 },
  error: { marginTop: 0 },
});
