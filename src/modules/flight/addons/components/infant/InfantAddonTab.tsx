/*
 * Gives each adult of the journey a card for the infant that travels with them. Whether one is
 * added comes from the working choices, while the price, the infant's details and the removal come
 * from the form that the store keeps per direction and adult. Adding and editing share one path:
 * the modal store is told whose form it is, then the caller is asked to show it. Deleting goes
 * straight to the form and opens nothing.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Tag } from '@/common/components/Base/Tag';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { capitalized } from '@/core/locale/capitalized';
import { Datetime } from '@/core/locale/Datetime';
import { useTranslation } from '@/core/locale/useTranslation';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import type { Passenger } from '../../../models/booking/Passenger';
import { plainTypeIndex } from '../../models/addonTexts';
import { AddonTitleBold } from '../AddonTitleBold';
import { BuyRow } from '../BuyRow';
import type { JourneyTab } from '../KindFrame';
import { PassengerInsantSelect } from '../PassengerInsantSelect';
import { useAddons } from '../useAddons';
import { useIconAddon } from '../useIconAddon';

/**
 * Used both as the offer's title before an infant is added and as the name of an added one whose
 * details are not known.
 */
const TITLE = 'flight.add.on.type.infant.display.name';

/** The adults of a journey, each with the infant on their lap or the way to add one. */
export const InfantAddonTab = observer(function InfantAddonTab(props: { tab: JourneyTab; onOpen: () => void }) {
  const { direction, tabtitle, isSameBooking, rows } = props.tab;
  const { addonItemUIStore, addonModalStore } = useAddons();
  const { t } = useTranslation();
  const icon = useIconAddon('INFANT');
  // The filter keeps the rows as they are, so each still carries its own position, which is what
  // the form is opened with, and not its index in this shorter list.
  const adults = rows.filter(({ passenger }) => passenger.type === PassengerTypeEnum.ADULT);
  return adults.map((row) => {
    const { uuid, bookingInfo, position, working } = row;
    // Looked up by direction as well as by adult, so the same adult has separate forms on the way
    // out and on the way back.
    const form = addonItemUIStore.INFANT?.infantForm(direction, uuid);
    // Taken from the choices and not from the form's passenger, because an infant can be added
    // without their details being known here.
    const isAdded = working.choices(direction).INFANT.length > 0;
    // The order matters: the modal store receives the adult, the direction and the texts first, so
    // that they are in place when onOpen lets the caller show the form.
    const openForm = () => {
      addonModalStore.onAddonModalOpen(uuid, direction, bookingInfo, tabtitle, position);
      props.onOpen();
    };
    // The button follows isAdded: it cancels through the form when there is an infant, and
    // otherwise opens the form to add one. Once added, editing has its own button beside the name.
    return (
      <PassengerInsantSelect key={uuid} bookingInfo={bookingInfo} typeIndex={plainTypeIndex(row)}>
        <BuyRow
          offer={form?.ssr}
          isChosen={isAdded}
          passenger={bookingInfo.passenger}
          buttonText={t(isAdded ? 'flight.add.on.delete.text' : 'flight.add.on.add.infant.text')}
          per={`/${capitalized(t('flight.passenger.type.infant.title'))}`}
          onPress={isAdded ? () => form?.cancle() : openForm}
        >
          <SVGBase xml={icon} />
          {isAdded ? (
            <AddedInfant infant={form?.passenger} onEdit={openForm} />
          ) : (
            <AddonTitleBold style={styles.shrink}>
              {t(isSameBooking ? 'add.on.depart.return.flight.short' : TITLE)}
            </AddonTitleBold>
          )}
        </BuyRow>
      </PassengerInsantSelect>
    );
  });
});

/** One that was bought before the step opened has no name: the service was never told it. */
function AddedInfant({ infant, onEdit }: { infant?: Passenger; onEdit: () => void }) {
  const { t } = useTranslation();
  const { textButton } = useTheme().color.typography;
  // Without details the general title stands in for the name. The edit button's label uses the
  // same text, and the birth date tag is left out.
  const name = infant ? `${capitalized(infant.firstname)} ${capitalized(infant.lastname)}` : t(TITLE);
  return (
    <View style={styles.infant}>
      <View style={styles.name}>
        <AddonTitleBold style={styles.shrink}>{name}</AddonTitleBold>
        <Touchable
          accessibilityLabel={`${t('flight.add.on.edit.text')}, ${name}`}
          hitSlop={10}
          onPress={onEdit}
          style={styles.edit}
        >
          <SVGBase xml={ImageManager.v2.icon16.Edit_16px} color={textButton} />
        </Touchable>
      </View>
      {infant && <Tag mode="information" text={Datetime.formatToDDMMMYYYYString(infant.birthDate)} />}
    </View>
  );
}

/**
 * The name shrinks inside a row capped at the full width, so a long one leaves the edit button in
 * view.
 */
const styles = StyleSheet.create({
  shrink: { flexShrink: 1 },
  infant: { flex: 1, alignItems: 'flex-start', gap: 4 },
  name: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  edit: { padding: 4 },
});
