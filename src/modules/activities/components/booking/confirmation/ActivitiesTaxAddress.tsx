/*
 * Lets the traveller ask for a tax invoice and fill in its number, name and address. The values
 * and the saved state live in the MobX store that the caller passes, and the observer redraws the
 * form as they change. Ticking the box opens the fields, input builds the props of each one, and a
 * single button saves the address or takes the saving back.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { AnimatedDropdown } from '@/common/components/UI/AnimatedDropdown';
import { useTranslation } from '@/core/locale/useTranslation';
import { PriceBox } from '@/modules/checkout/components/price/PriceBox';
import { Section } from '@/modules/checkout/components/Section';
import { fieldMode, formField } from '@/modules/checkout/models/formField';
import type { BookingLabels } from '../../../models/booking/BookingLabels';
import {
  type ActivitiesTaxAddressStore,
  type TaxField,
  taxPatterns,
} from '../../../stores/booking/ActivitiesTaxAddressStore';

type Props = { store: ActivitiesTaxAddressStore; labels: BookingLabels['tax'] };

/** Whether a tax invoice is wanted, and for whom. */
export const ActivitiesTaxAddress = observer(function ActivitiesTaxAddress({ store, labels }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Gathers what the three inputs have in common, to be spread first so that each can add its own
  // keyboard, length or style.
  const input = (name: TaxField) => {
    // One name picks the label, the value and the pattern, so a new TaxField needs an entry in
    // labels, in the store and in taxPatterns.
    const field = formField(labels[name], store[name], taxPatterns[name]);
    const { title, placeholder, errorMessage, value } = field;
    const onChangeText = (text: string) => store.onChange(name, text);
    // A saved address is locked until the saving is cancelled.
    return {
      title,
      placeholder,
      errorMessage,
      value,
      onChangeText,
      mode: fieldMode(field),
      useAsterisk: true,
      editable: !store.taxSaved,
    };
  };
  // The store's toggleNeeded and taxSubmit are passed without their object, so they must not
  // depend on how they are called. The same taxSubmit serves both wordings of the button, and
  // taxSaved decides which one is shown.
  return (
    <Section title={`${t(labels.heading)} (${t(labels.optional)})`}>
      <View>
        <CheckBox text={t(labels.needed)} value={store.needed} onPress={store.toggleNeeded} />
        <Text style={styles.hint}>{t(labels.neededHint)}</Text>
      </View>
      <AnimatedDropdown open={store.needed} isFull>
        <PriceBox caption={t(labels.addressHeading)}>
          <TextInput {...input('numbers')} keyboardType="number-pad" maxLength={13} />
          <TextInput {...input('name')} />
          <TextInput
            {...input('address')}
            multiline
            maxLength={256}
            textInputContainerStyle={styles.addressBox}
            textInputStyle={styles.address}
          />
          <SubmitButton
            text={t(store.taxSaved ? labels.cancel : labels.save)}
            disabled={!store.allowSave}
            onPress={store.taxSubmit}
            containerStyle={styles.button}
          />
        </PriceBox>
      </AnimatedDropdown>
    </Section>
  );
});

/**
 * The address box is 96 high with a padding of 8 above and below, which leaves the 80 given to the
 * text. Change these numbers together.
 */
const useStyles = themedStyles(({ typography }) => ({
  hint: { fontSize: FontManager.bage, color: typography.textBody },
  addressBox: { height: 96, paddingVertical: 8, borderRadius: 16 },
  address: { height: 80, textAlignVertical: 'top' },
  button: { marginTop: 8 },
}));
