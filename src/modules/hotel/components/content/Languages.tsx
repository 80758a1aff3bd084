/*
 * Lists the languages spoken at a hotel, each with an icon looked up by country code. The page
 * section shows the highlights and the sheet shows the entries it is given as data; both draw
 * through LanguageList, so a change there alters both.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/locale/useTranslation';
import { useHotelScreen } from '../../hook/useHotelScreen';
import type { LanguageEntry, ModelLanguageSpoken } from '../../models/content/ModelLanguageSpoken';
import { HotelImageManager } from '../sections/HotelImageManager';
import { IconLine, TICK } from '../sections/IconLine';
import { SectionSheet, type SheetProps } from '../sections/SectionSheet';
import { type Loading, Section } from './Section';

const TITLE = 'hotel.content.header.languages';

type Props = Loading & { languageSpoken: ModelLanguageSpoken };

export const Languages = observer(function Languages({ languageSpoken, isLoad }: Props) {
  const { HotelContentUIStore: page } = useHotelScreen();
  const { t } = useTranslation();
  if (isLoad || !languageSpoken.isVisible) return null;
  // Without isSeeDetail the handler is undefined, and Section then draws no "see more".
  return (
    <Section title={t(TITLE)} onSeeMore={languageSpoken.isSeeDetail ? page.onOpenModalLanguages : undefined}>
      <LanguageList entries={languageSpoken.languageSpokesHighlights} />
    </Section>
  );
});

/**
 * Keys are positions, so entries with the same country code do not clash.
 */
const LanguageList = ({ entries }: { entries: readonly LanguageEntry[] }) => (
  <View style={styles.lines}>
    {entries.map(({ countryCode, countryName }, place) => (
      <IconLine key={String(place)} icon={HotelImageManager.get(`hotel.country.images.id.${countryCode}`, TICK)}>
        {countryName}
      </IconLine>
    ))}
  </View>
);

/**
 * Takes data out before the spread, so SectionSheet receives the remaining sheet props and the
 * list as children.
 */
export const ModalLanguages = ({ data, ...sheet }: SheetProps<readonly LanguageEntry[]>) => (
  <SectionSheet {...sheet} title={useTranslation().t(TITLE)}>
    <LanguageList entries={data} />
  </SectionSheet>
);

const styles = StyleSheet.create({ lines: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 12 } });
