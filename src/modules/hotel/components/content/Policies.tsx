/*
 * Shows hotel policies as headed entries, followed by free notes rendered as HTML. The section has
 * two independent sources, policies and others, and appears if either has something to show. The
 * sheet draws the entries passed as its data through the same PolicyList, without the notes.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTranslation } from '@/core/locale/useTranslation';
import { useHotelScreen } from '../../hook/useHotelScreen';
import type { ModelContentPolicies, PolicyEntry } from '../../models/content/ModelContentPolicies';
import { HtmlRenderText } from '../sections/HtmlRenderText';
import { SectionSheet, type SheetProps } from '../sections/SectionSheet';
import { ValueChip } from '../sections/ValueChip';
import { type Loading, Section } from './Section';

const TITLE = 'hotel.content.header.policies';

type Props = Loading & { policies: ModelContentPolicies; others: readonly { readonly text: string }[] };

/** The hotel's rules, and its notes, which are shown also without them. */
export const Policies = observer(function Policies({ policies, others, isLoad }: Props) {
  const { isVisible, isSeeDetail, policiesHighlights } = policies;
  const { HotelContentUIStore: page } = useHotelScreen();
  const { t } = useTranslation();
  // Loading hides both parts; otherwise one note is enough to keep the section.
  if (isLoad || (!isVisible && others.length === 0)) return null;
  // Without visible policies the title is undefined, and Section then draws neither heading nor
  // "see more", even if isSeeDetail is set. The notes are joined with nothing between them, so any
  // spacing must come from their own markup.
  return (
    <Section title={isVisible ? t(TITLE) : undefined} onSeeMore={isSeeDetail ? page.onOpenModalPolicies : undefined}>
      {isVisible && <PolicyList entries={policiesHighlights} />}
      {others.length > 0 && (
        <View>
          <ValueChip text={t('hotel.policies.type.others')} />
          <HtmlRenderText html={` ${others.map(({ text }) => text).join('')}`} />
        </View>
      )}
    </Section>
  );
});

/**
 * Returns a bare array with no wrapping view, so each entry lands directly in the parent's layout
 * and needs its own key.
 */
const PolicyList = ({ entries }: { entries: readonly PolicyEntry[] }) =>
  entries.map(({ headingText, description }, place) => (
    <View key={String(place)} style={styles.entry}>
      <ValueChip text={headingText} />
      <TextStyled size="extraBage">{description}</TextStyled>
    </View>
  ));

export const ModalPolicies = ({ data, ...sheet }: SheetProps<readonly PolicyEntry[]>) => (
  <SectionSheet {...sheet} title={useTranslation().t(TITLE)}>
    <PolicyList entries={data} />
  </SectionSheet>
);

const styles = StyleSheet.create({ entry: { marginBottom: 12 } });
