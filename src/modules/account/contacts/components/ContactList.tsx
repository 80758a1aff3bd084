/*
 * Draws the page that the lists of numbers and of addresses can share: a heading, a row for each
 * entry, a note, and a button that adds. It knows nothing of either kind and relies on `textOf`
 * for the text of an entry. The component is no MobX observer, so the screen around it has to draw
 * it again when entries change.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { KudoraManager } from '@/modules/loyalty/points/managers/KudoraManager';
import { NoteBox } from '../../components/NoteBox';
import { SheetPage } from '../../components/SheetPage';
import type { Id } from '../../models/readId';
import { ContactRow } from './ContactRow';

type Props<Entry> = {
  /**
   * Translation keys, all passed through `t` here; `defaultText` is drawn as it comes and must be
   * translated already.
   */
  labels: Readonly<Record<'title' | 'none' | 'message' | 'pointsHeader' | 'pointsTitle' | 'add', string>>;
  defaultText: string;
  icon: string;
  entries: readonly Entry[];
  /**
   * Gives the text of the row, and also its React key when the entry has no id, so such entries
   * need different texts.
   */
  textOf: (entry: Entry) => string;
  /**
   * Called for entries that are not the default: the default row gets `defaultText` instead and so
   * has no button for more.
   */
  onMore: (entry: Entry) => void;
  onAdd: () => void;
  /** The sheet of an entry. */
  children: ReactNode;
};

/** The numbers or the addresses of the account, the default first. */
export function ContactList<Entry extends { id?: Id; isPrimary: boolean }>(props: Props<Entry>) {
  const { labels, defaultText, icon, entries, textOf, onMore, onAdd, children } = props;
  const { t } = useTranslation();
  // Two filters build a new array, leave `entries` untouched and keep the order within each group:
  // A, B (primary), C becomes B, A, C. More than one primary entry would all come first, each
  // marked as default.
  const ordered = [...entries.filter(({ isPrimary }) => isPrimary), ...entries.filter(({ isPrimary }) => !isPrimary)];
  return (
    <SheetPage buttons={<Button type="solid" size="large" text={t(labels.add)} onPress={onAdd} />}>
      <Title type="normal" text={t(labels.title)} />
      {entries.length === 0 && <ContactRow isPlaceholder icon={icon} text={t(labels.none)} />}
      {ordered.map((entry) => (
        <ContactRow
          key={entry.id || textOf(entry)}
          icon={icon}
          text={textOf(entry)}
          {...(entry.isPrimary ? { defaultText } : { onMore: () => onMore(entry) })}
        />
      ))}
      <NoteBox text={t(labels.message)} />
      {KudoraManager.isEnableKudora() && (
        <View style={styles.points}>
          <SVGBase xml={ImageManager.v2.icon32.Bonus_Fill_32px} color={ColorManager.main1} />
          <Text centered weight="bold">
            {t(labels.pointsHeader)}
          </Text>
          <TextStyled centered size="textSmall" color="textBody">
            {t(labels.pointsTitle)}
          </TextStyled>
        </View>
      )}
      {children}
    </SheetPage>
  );
}

const styles = StyleSheet.create({ points: { alignItems: 'center', gap: 4, padding: 16 } });
