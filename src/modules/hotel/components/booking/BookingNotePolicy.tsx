/*
 * Lists the hotel's notes under one heading, each with an optional title above its description.
 * `isExpired` is only handed on to the texts and leaves out no note.
 */
import { StyleSheet, View } from 'react-native';
import { TextStyledExpired } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { useTranslation } from '@/core/locale/useTranslation';
import type { ModelNotePolicy } from '../../models/rooms/ModelNotePolicy';
import { WrapItemDetail } from '../sections/WrapItem';

type Props = { notePolicy: readonly ModelNotePolicy[]; isExpired?: boolean };

/** What the hotel wants its guests to know about the booked rooms. */
export function BookingNotePolicy({ notePolicy, isExpired }: Props) {
  const { t } = useTranslation();
  // Without this return the heading would stand over an empty box. It comes after the hook, which
  // has to run in every render.
  if (notePolicy.length === 0) return null;
  // Notes are keyed by their place, as titles can be missing or repeat. `!!title` matters: an
  // empty string left as a child of a `View` makes React Native throw.
  return (
    <View style={styles.block}>
      <Title type="normal" text={t('hotel.content.header.note', { context: 'confirmBooking' })} />
      <WrapItemDetail isDisableShowdow isWhiteOverlay style={styles.notes}>
        {notePolicy.map(({ title, description }, place) => (
          <View key={String(place)}>
            {!!title && (
              <TextStyledExpired isExpired={isExpired} size="extraBage" weight="bold">
                {title}
              </TextStyledExpired>
            )}
            <TextStyledExpired isExpired={isExpired} size="extraBage">
              {description}
            </TextStyledExpired>
          </View>
        ))}
      </WrapItemDetail>
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 8 }, notes: { gap: 12 } });
