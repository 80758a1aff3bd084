import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { SegmentControlBar } from '@/common/components/UI/SegmentControlBar';
import { useTranslation } from '@/core/locale/useTranslation';
import type { TitleChip } from '../../models/titleChips';
import { FormPlace } from './FormPlace';

type Props = {
  titles: readonly TitleChip[];
  /** -1 for none. */
  selectedIndex: number;
  /** Called also for the chosen one. */
  onSelect: (index: number) => void;
  /** Of the section that the titles open. */
  heading?: string;
  /** Names the titles as a field. */
  caption?: string;
  /** Marks the caption. */
  required?: boolean;
  /** It was not chosen, and has to be. */
  isMissing?: boolean;
};

/** "Mr, Mrs, Ms" */
export function TitleChoice({ titles, selectedIndex, onSelect, heading, caption, required = true, isMissing }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <FormPlace isWrong={isMissing}>
      {!!heading && <Title type="normal" text={heading} style={!!caption && styles.heading} />}
      {!!caption && <Title text={caption} useAsterisk={required} />}
      <SegmentControlBar
        data={titles}
        selectedIndex={selectedIndex}
        itemWidth={72}
        onSelect={({ value }) => onSelect(value)}
      />
      {isMissing && (
        <Text role="alert" style={styles.error}>
          {t('passenger.form.passenger.title.error.message')}
        </Text>
      )}
    </FormPlace>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  heading: { marginBottom: 12 },
  error: { marginVertical: 0, fontSize: FontManager.extraSmall, color: typography.textError },
}));
