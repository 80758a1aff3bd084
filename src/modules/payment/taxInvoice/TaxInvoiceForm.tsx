/*
 * Shows a checkbox and, while it is ticked, a panel bound directly to the shared store, so the
 * checkout sees each keystroke. The billing address is just displayed here; pressing it opens the
 * screen that edits it. Signing in adds two parts to the panel: choosing a saved address and
 * saving this one to the account.
 */
import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';

/** Where a checkout asks whether the traveller wants a tax invoice, and for whom. */
export const TaxInvoiceForm = observer(function TaxInvoiceForm({ style }: { style?: StyleProp<ViewStyle> }) {
  const { TaxInvoiceGlobalStore: store } = useStores();
  const { t } = useTranslation();
  const styles = useStyles();
  // Unticking the box hides the panel but keeps its values, since they live in the store; ticking
  // it again brings them back.
  return (
    <View style={[styles.block, style]}>
      <CheckBox
        value={store.openTaxInvoice}
        text={t('flight.comfirm.booking.tax.invoice.checkbox')}
        onPress={() => store.useTaxInvoice()}
      />
      <Text style={styles.note}>{t('flight.comfirm.booking.tax.invoice.note')}</Text>
      {store.openTaxInvoice && <Panel />}
    </View>
  );
});

/**
 * An observer of its own, so typing in its fields need not render the checkbox and note again. It
 * is mounted only while openTaxInvoice is true.
 */
const Panel = observer(function Panel() {
  // Sign-in decides which extras appear, not whether an invoice can be asked for: a visitor fills
  // in the same fields by hand.
  const { AuthStore, TaxInvoiceGlobalStore: store } = useStores();
  const { t } = useTranslation();
  const styles = useStyles();
  // The close button, unlike the checkbox, empties the whole form: clearTaxInvocie resets the
  // number, name, address, key and save choice, and unticks the box, which unmounts this panel.
  return (
    <View style={styles.panel}>
      <Row ifJusBetween style={styles.row}>
        <Title type="normal" text={t('flight.comfirm.booking.tax.invoice.title')} style={styles.text} />
        <Touchable accessibilityLabel={t('common.close')} hitSlop={10} onPress={() => store.clearTaxInvocie()}>
          <SVGBase xml={ImageManager.v2.icon24.Close_24px} />
        </Touchable>
      </Row>
      {AuthStore.isAuthenticated && (
        <Row ifJusBetween style={styles.row}>
          <Text style={styles.text}>{t('Use my saved address')}</Text>
          <Button
            type="outline"
            size="small"
            text={t('My Address')}
            iconRight={ImageManager.v2.icon16.Right_S_16px}
            onPress={() => void store.openModel()}
          />
        </Row>
      )}
      <TextInput
        editable
        useAsterisk
        title={t('Company/Personal ID number')}
        placeholder={t('Tax number')}
        value={store.taxNumber}
        onChangeText={(text) => {
          // Changing the number of a saved record makes the contents differ from what was
          // recorded, so keyForReservation orders a new record instead of reusing the saved key.
          store.taxNumber = text;
        }}
      />
      <TextInput
        editable
        useAsterisk
        title={t('Company/Personal Name')}
        placeholder={t('Name of company or Name of recipient')}
        value={store.name}
        onChangeText={(text) => {
          // The checkout is held back while the name or the number is missing, even if the address
          // is complete.
          store.name = text;
        }}
      />
      <SelectInput
        multiline
        useAsterisk
        title={t('Billing Address')}
        placeholder={t('Address detail')}
        value={store.addressFormat}
        onPress={() => DeeplinkManager.openAbove(MainStack.TaxInvoice)}
        textInputContainerStyle={styles.address}
      />
      {AuthStore.isAuthenticated && (
        <CheckBox
          value={store.isSave}
          text={t('Save my tax address to my account')}
          onPress={() => {
            // While this is on, keyForReservation sends the record even when nothing has changed,
            // because an existing key does not prove that the account holds the address.
            store.isSave = !store.isSave;
          }}
        />
      )}
    </View>
  );
});

/**
 * `text` may shrink, so a long translation wraps instead of pushing the button beside it out of
 * the row. `address` has a fixed height with room for an address of several lines.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  block: { gap: 8 },
  note: { fontSize: FontManager.bage, color: typography.textBody },
  panel: { gap: 16, marginTop: 4, padding: 16, borderRadius: 16, backgroundColor: background.whiteOverlay },
  row: { alignItems: 'center', gap: 12 },
  text: { flexShrink: 1 },
  address: { height: 120, borderRadius: 20 },
}));
