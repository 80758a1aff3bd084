/*
 * Draws a tick box and, under it, a dropdown with three invoice fields and one button. The
 * confirmation store holds the state: the fields' texts and errors, whether an invoice is wanted,
 * whether it is saved and whether the button may be pressed. Each input reports its typing to its
 * own store handler, and the observer draws what the store then holds.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { AnimatedDropdown } from '@/common/components/UI/AnimatedDropdown';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { PriceBox } from '@/modules/checkout/components/price/PriceBox';
import { type FormField, fieldMode } from '@/modules/checkout/models/formField';
import { TextArea } from '../TextArea';

/** Whether a tax invoice is wanted, and for whom. Unticking it keeps what was typed. */
export const TourTaxAddressForm = observer(function TourTaxAddressForm() {
  const { TourConfirmationStore: store } = useStores().TourRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  const { legalPersonNumbers, legalPersonName, taxAddress } = store.metaData;
  // Turns a store field into the props that the three inputs share, so they look and lock alike.
  // It is called during render, which lets the observer track what it reads. While taxSaved is
  // true none of the three can be edited.
  const input = (field: FormField) => {
    const { title, placeholder, errorMessage, value, required } = field;
    return {
      title,
      placeholder,
      errorMessage,
      value,
      useAsterisk: required,
      mode: fieldMode(field),
      editable: !store.taxSaved,
    };
  };
  // The store's handlers are passed without a wrapper, so they must keep their own hold on the
  // store, as bound methods or arrow functions do. The button calls the same taxSubmit before and
  // after saving; allowSave must therefore be true in the saved state too, or cancel couldn't be
  // pressed.
  return (
    <View>
      <CheckBox
        text={t('tour.tax.invoice.needed.title')}
        value={store.taxInvoiceNeeded}
        onPress={store.toggleTaxInvoice}
      />
      <Text style={styles.hint}>{t('tour.tax.invoice.needed.subtitle')}</Text>
      <AnimatedDropdown open={store.taxInvoiceNeeded} style={styles.form}>
        <PriceBox caption={t('tour.tax.invoice.address.title')}>
          <TextInput
            {...input(legalPersonNumbers)}
            keyboardType="number-pad"
            onChangeText={store.onLegalPersonNumbersChange}
          />
          <TextInput {...input(legalPersonName)} onChangeText={store.onLegalPersonNameChange} />
          <TextArea {...input(taxAddress)} numberOfLines={6} maxLength={256} onChangeText={store.onTaxAddressChange} />
          <SubmitButton
            text={t(store.taxSaved ? 'tour.tax.invoice.button.cancel' : 'tour.tax.invoice.button.save')}
            disabled={!store.allowSave}
            onPress={store.taxSubmit}
            containerStyle={styles.button}
          />
        </PriceBox>
      </AnimatedDropdown>
    </View>
  );
});

/**
 * The form takes its width from CM, so a narrower parent doesn't shrink it.
 */
const useStyles = themedStyles(({ typography }) => ({
  hint: { marginTop: 4, fontSize: FontManager.bage, color: typography.textBody },
  form: { width: CM.getScreenWidthWithMainPadding(), paddingTop: 12 },
  button: { marginTop: 8, marginBottom: 4 },
}));
