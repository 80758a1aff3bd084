/*
 * Edits a billing address in the store's Temp fields, a second copy beside the fields that the
 * checkout reads. The radios write isThailandTemp, which decides the inputs shown and the
 * completeness getter that enables the button. The country is not typed here: the picker screen
 * gets the store and the field name, and writes there itself. Pressing the button calls
 * saveBillAddress, which copies the Temp fields over the checkout's own, and goes back; leaving
 * another way keeps the checkout's fields as they were.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Radio } from '@/common/components/Base/inputs/Radio';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { Row } from '@/common/components/Base/layout/Row';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { MainStack } from '@/core/navigation/MainStack';

/**
 * Just the three navigation calls used here, so a test can pass a plain object.
 */
type Props = {
  navigation: { goBack: () => void; isFocused: () => boolean; navigate: (name: string, params: object) => void };
};

/** The parts of a Thai address: where each is kept, and its texts. */
const thaiParts = [
  ['buildingInfoTemp', 'Company / Personal Building Info', 'House no. / Village name / Buiding name', true],
  ['unitNoTemp', 'Unit no. / Floor (Optional)', 'Unit no. / Floor ', false],
  ['roadTemp', 'Road (Optional)', 'Road name', false],
  ['districtTemp', 'District', 'District', true],
  ['cityTemp', 'City', 'City', true],
] as const;

/** Where the address of a tax invoice is written. Only its button hands it to the checkout. */
export const TaxInvoiceAddressScreen = observer(function TaxInvoiceAddressScreen({ navigation }: Props) {
  const { TaxInvoiceGlobalStore: store } = useStores();
  const { t } = useTranslation();
  const { isThailandTemp: isThailand } = store;
  // An unchosen country has a null nameEn; as undefined it leaves the input without a value, so
  // its placeholder shows.
  const country = store.countryTemp.nameEn ?? undefined;

  // Returns a press handler. Switching keeps what was typed for the other kind, so switching back
  // shows it again; saveBillAddress is what empties it.
  const choose = (isChosen: boolean) => () => {
    store.isThailandTemp = isChosen;
  };
  const done = () => {
    // The first goBack takes this screen out of focus; a second one could close the screen beneath
    // it as well.
    if (!navigation.isFocused()) return; // pressed twice
    // With '99/1' typed as a Thai building and then '1 Pier' as a foreign address, this empties
    // the building and hands over '1 Pier'.
    store.saveBillAddress();
    navigation.goBack();
  };
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <KeyboardAwareScrollViewWapper
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.fill}
      >
        <MainLayout style={styles.fields}>
          <View accessibilityRole="radiogroup" style={styles.kinds}>
            <Radio value={isThailand} text={t('In Thailand')} onPress={choose(true)} />
            <Radio value={!isThailand} text={t('Foreign country')} onPress={choose(false)} />
          </View>
          {isThailand ? (
            thaiParts.map(([part, title, placeholder, isRequired]) => (
              <TextInput
                key={part}
                editable
                useAsterisk={isRequired}
                title={t(title)}
                placeholder={t(placeholder)}
                value={store[part]}
                onChangeText={(text) => {
                  // The `as const` on thaiParts makes part a union of literal field names, so a
                  // name that the store lacks fails to compile.
                  store[part] = text;
                }}
              />
            ))
          ) : (
            <TextInput
              editable
              useAsterisk
              multiline
              changeRealtime
              title="Address"
              placeholder={t('hotel.booking.message')}
              value={store.addressTemp}
              onChangeText={(text) => {
                // The foreign address is one free text, line breaks included, and addressFormat
                // later gives it back as typed.
                store.addressTemp = text;
              }}
              textInputContainerStyle={styles.lines}
              textInputStyle={styles.linesText}
            />
          )}
          <Row style={styles.row}>
            <SelectInput
              useAsterisk
              title={t('COUNTRY')}
              placeholder={t('COUNTRY')}
              value={country}
              onPress={() =>
                navigation.navigate(MainStack.SelectCountryScreen, {
                  store,
                  valueName: 'countryTemp',
                  valueSelected: country,
                })
              }
              containerStyle={styles.fill}
            />
            <TextInput
              editable
              useAsterisk
              title={t('flight.comfirm.booking.tax.invoice.postal.code.title')}
              placeholder={t('flight.comfirm.booking.tax.invoice.postal.code.placeholder')}
              value={store.postalCodeTemp}
              onChangeText={(text) => {
                // Both kinds of address share the postal code, so it survives a switch and is
                // needed for either.
                store.postalCodeTemp = text;
              }}
              containerStyle={styles.fill}
            />
          </Row>
        </MainLayout>
      </KeyboardAwareScrollViewWapper>
      <FixBottomView>
        <SubmitButton
          weight="bold"
          text={t('Done')}
          disabled={isThailand ? store.billAddressThaiEmptyTemp : store.billAddressOtherEmptyTemp}
          onPress={done}
        />
      </FixBottomView>
    </SafeAreaWrapperContent>
  );
});

/**
 * `fill` also lets the country and the postal code share their row equally. `linesText` takes the
 * full height of `lines` and aligns to the top, so a long address starts at the first line.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  fields: { gap: 16, paddingTop: 16 },
  kinds: { flexDirection: 'row', justifyContent: 'center', gap: 32 },
  lines: { height: 80, borderRadius: 20 },
  linesText: { height: '100%', paddingVertical: 10, textAlignVertical: 'top' },
  row: { gap: 12 },
});
