/*
 * Shows the records held by the shared store as rows of a bottom sheet, each with its tax number
 * and name. The store carries all the state: it says whether the sheet is open and supplies the
 * list, and a press writes the chosen record back to it. The component takes no props and reports
 * to no one, so whoever needs the choice reads it from the store.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, ScrollView } from 'react-native';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';

/** The sheet in which a member picks a saved tax-invoice address. */
export const TaxInvoicePicker = observer(function TaxInvoicePicker() {
  const { TaxInvoiceGlobalStore: store } = useStores();
  const { t } = useTranslation();
  const styles = useStyles();
  // With no records the title goes as well as the rows, so the open sheet has an empty body.
  const { taxInvoiceAddress } = store;
  return (
    <ModalBottom visible={store.isOpenModel} onClose={() => store.closeModel()} modalProps={{ label: t('My Address') }}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {taxInvoiceAddress.length > 0 && <Title type="normal" text={t('My Address')} style={styles.title} />}
        {taxInvoiceAddress.map((entry, index) => (
          <Pressable
            key={entry.refKey ?? `entry ${index}`}
            accessibilityRole="button"
            onPress={() => {
              // The whole record is handed over, not its refKey, because that key may be null.
              store.setData(entry);
              store.closeModel();
            }}
            style={({ pressed }) => [styles.row, pressed && styles.pressedRow]}
          >
            {({ pressed }) => (
              <Text weight="semibold" numberOfLines={1} style={pressed && styles.pressedText}>
                {[entry.taxNumber, entry.name].filter(Boolean).join(' ')}
              </Text>
            )}
          </Pressable>
        ))}
      </ScrollView>
    </ModalBottom>
  );
});

const useStyles = themedStyles(({ icon, typography }) => ({
  list: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingVertical: 12 },
  title: { marginBottom: 8 },
  row: { height: 40, justifyContent: 'center', marginTop: 4, paddingHorizontal: 16, borderRadius: 8 },
  pressedRow: { backgroundColor: icon.complete },
  pressedText: { color: typography.textWhite },
}));
