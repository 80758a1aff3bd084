/*
 * Edits the special requests of the room that `boogkingIDActive` points to. Opening the popup
 * copies the stored requests into a draft, a map from preference key to text, and the fields below
 * read and change only that draft. Saving turns the draft back into requests, hands them to the
 * store and closes the popup. A preference with choices keeps the chosen `keyRef` as its text,
 * another keeps what was typed.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Popup } from '@/common/components/UI/Popup';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { draftOf, isChoice, type RequestDraft, requestsOf } from '../../models/booking/specialRequests';
import type { ModelBookingPreferences } from '../../models/rooms/ModelBookingPreferences';
import { HotelSectionTitle } from '../sections/HotelSectionTitle';

type Props = { visible: boolean; onClose: () => void };

/** The wishes for one room. What is not saved is forgotten. */
export const HotelSpecialRequests = observer(function HotelSpecialRequests({ visible, onClose }: Props) {
  const { HotelBookingUIStore: store } = useStores().HotelRootStore;
  const { t } = useTranslation();
  // With no room for the active id the list is empty, and the popup shows only its heading and the
  // save button.
  const preferences = store.getRoomBooking(store.boogkingIDActive)?.roomPreferences ?? [];
  // The map is empty until the first opening. A key that is missing from it reads as '' in the
  // fields, so they have a string as value from the start.
  const [draft, setDraft] = useState<RequestDraft>(new Map());
  // An effect event sees the latest preferences and store without being a dependency of the
  // effect. As a dependency, `preferences` could be a new array at each render through `?? []`,
  // and the effect would then run again and replace what had been typed.
  const begin = useEffectEvent(() => setDraft(draftOf(preferences, store.requestBooking(store.boogkingIDActive))));
  // Fills the draft when `visible` turns true. Closing leaves the old draft in place, but the next
  // opening overwrites it, so unsaved changes do not come back.
  useEffect(() => {
    if (visible) begin();
  }, [visible]);

  // The room's id is not passed along, so `boogkingIDActive` should still name the room that the
  // draft was made from. The requests are stored before the popup is told to close.
  const save = () => {
    store.setRequest(requestsOf(preferences, draft));
    onClose();
  };
  // Each change copies the map, because React skips the redraw when it gets the same object back.
  // It starts from `before` and not from `draft`, so two changes in one batch both survive.
  return (
    <Popup visible={visible} onClose={onClose}>
      <KeyboardAwareScrollViewWapper
        extraHeight={80}
        extraScrollHeight={150}
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={styles.body}
      >
        <View>
          <TextStyled role="heading" aria-level={2} centered weight="bold" size="small">
            {t('hotel.booking.requests')}
          </TextStyled>
          <TextStyled centered size="extraBage" color="textBody">
            {t('hotel.booking.choice1')}
          </TextStyled>
        </View>
        {preferences.map((preference) => (
          <Preference
            key={preference.key}
            preference={preference}
            value={draft.get(preference.key) ?? ''}
            onChange={(value) => setDraft((before) => new Map(before).set(preference.key, value))}
          />
        ))}
      </KeyboardAwareScrollViewWapper>
      <Button type="solid" size="large" text={t('hotel.booking.save')} onPress={save} containerStyle={styles.save} />
    </Popup>
  );
});

type PreferenceProps = { preference: ModelBookingPreferences; value: string; onChange: (value: string) => void };

/**
 * The checkboxes of one preference act like radio buttons that can also be cleared. With `value`
 * at 'a', pressing 'b' gives 'b' and unticks 'a', while pressing 'a' again gives '', which means
 * no choice. The title is looked up by the key in lower case, so a key 'Floor' needs a text under
 * `hotel.booking.requests.floor`.
 */
function Preference({ preference, value, onChange }: PreferenceProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.preference}>
      <HotelSectionTitle text={t(`hotel.booking.requests.${preference.key.toLowerCase()}`)} style={styles.title} />
      {isChoice(preference) ? (
        preference.choice.map((choice) => (
          <CheckBox
            key={choice.keyRef}
            text={t(choice.key, { context: 'choice', value: choice.value })}
            textStyle={styles.choice}
            value={value === choice.keyRef}
            onPress={() => onChange(value === choice.keyRef ? '' : choice.keyRef)}
          />
        ))
      ) : (
        <TextInput
          editable
          multiline
          changeRealtime
          placeholder={t('hotel.booking.message')}
          value={value}
          onChangeText={onChange}
          textInputContainerStyle={styles.box}
          textInputStyle={styles.lines}
        />
      )}
    </View>
  );
}

/**
 * `scroll` shrinks when the popup is short, so the save button below it keeps its place.
 * `textAlignVertical` starts the text at the top of the box on Android, where a tall field would
 * otherwise centre it.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  body: { gap: 16, padding: 16, paddingBottom: 0 },
  preference: { gap: 10 },
  title: { marginBottom: 0 },
  choice: { marginLeft: 10 },
  box: { height: 80, borderRadius: 12 },
  lines: { height: 76, paddingVertical: 8, textAlignVertical: 'top' },
  save: { padding: 16 },
});
