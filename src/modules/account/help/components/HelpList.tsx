/*
 * Shows a titled card of rows that can be opened, for any entries with an id and a title.
 */
import { PlainCard } from '@/common/components/Base/Card';
import { Title } from '@/common/components/Base/Title';
import { useTranslation } from '@/core/locale/useTranslation';
import { LinkRow } from '../../components/LinkRow';
import { SheetPage } from '../../components/SheetPage';

type Props<Entry> = {
  /** A label. */
  heading: string;
  /**
   * The ids serve as row keys and must differ within the list. Titles are shown as they come,
   * while the heading is translated.
   */
  entries: readonly Entry[];
  /**
   * Receives the whole entry, not its id.
   */
  onOpen: (entry: Entry) => void;
};

/** The topics of the help centre, or the issues of one. */
export function HelpList<Entry extends { id: number; title: string }>({ heading, entries, onOpen }: Props<Entry>) {
  const { t } = useTranslation();
  return (
    <SheetPage>
      <Title type="normal" text={t(heading)} />
      <PlainCard>
        {entries.map((entry) => (
          <LinkRow key={entry.id} title={entry.title} onPress={() => onOpen(entry)} />
        ))}
      </PlainCard>
    </SheetPage>
  );
}
