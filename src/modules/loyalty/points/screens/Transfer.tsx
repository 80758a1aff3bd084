/*
 * Runs a transfer in two steps: the form leads to a preview, and the preview sheet leads to the
 * transfer. The Transfer store holds the tab, the preview and whether the sheet is open; this
 * screen connects them to the form, the button and the sheet. The receiver is given by mobile
 * number or by member id, one tab for each, around the same form. A link in the route params goes
 * to the store as well.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { NewTabView, TabPage } from '@/common/components/Base/tabs/NewTabView';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { LoyaltyScreenProps, TransferParams } from '../../routes';
import { SheetScreen } from '../components/pieces/SheetScreen';
import { TierPill } from '../components/pieces/TierPill';
import { ModalBottomTransfer } from '../components/transfer/ModalBottomTransfer';
import { MemberIdField, MobileField, TransferForm } from '../components/transfer/TransferForm';

/** Sends points to another member. */
export const Transfer = observer(function Transfer({ route: { params } }: LoyaltyScreenProps<TransferParams>) {
  const { AuthStore: auth, KudoraRootStore: points } = useStores();
  // Its methods are handed on bare, as in onPress={store.getPreviewPointTransfer}, so they must
  // work without being called on the store.
  const store = points.Transfer;
  const { t } = useTranslation();
  const { icon, button } = useTheme().color;
  // A sheet lies over the whole app, and would hide the pincode screen.
  const isFocused = useIsFocused();

  // The profile is loaded only for a signed-in member whose data is not there yet. The returned
  // closePreview is the effect's cleanup: it runs when the screen unmounts, so that an open
  // preview does not wait in the store for the next visit.
  useEffect(() => {
    if (auth.isAuthenticated && !points.hasMemberData) points.reloadProfile();
    void store.setCountryCodeOnInit();
    return store.closePreview;
  }, [auth, points, store]);
  // A scanned link comes back to the open screen.
  useEffect(() => {
    // Runs for each new params object and not just on mounting. On the first render it comes after
    // the effect above, so the country code has been asked for, though perhaps not yet set, when
    // the link is followed. Without params the form is left as it is.
    if (params) void store.followLink(params);
  }, [store, params]);

  // The sheet needs a preview to exist at all, and both previewModal and focus to be seen. Losing
  // focus hides it without touching the store, so with previewModal still true it comes back when
  // the screen regains focus.
  return (
    <SheetScreen
      footer={
        <SubmitButton
          text={t('kudora.button.continue')}
          disabled={store.disablePreviewPointTransferButton}
          onPress={store.getPreviewPointTransfer}
        />
      }
    >
      <View style={styles.member}>
        <Title
          isCaption
          type="iconShadow"
          icon={ImageManager.v2.icon32.Bonus_Fill_32px}
          iconColor={icon.pending}
          iconShadowColor={button.primaryNormal}
          style={styles.sign}
        />
        <TextStyled centered weight="bold" size="small">
          {points.KudoraAsset.name}
        </TextStyled>
        <TierPill />
      </View>
      <NewTabView currentIndexTab={store.indexTab} setIndex={store.onChangeTransferTab}>
        <TabPage key="mobile" tabtitle={t('kudora.transfer.mobile.text')}>
          <TransferForm receiver={<MobileField />} />
        </TabPage>
        <TabPage key="member" tabtitle={t('kudora.transfer.wendora.id.text')}>
          <TransferForm receiver={<MemberIdField />} />
        </TabPage>
      </NewTabView>
      {store.transferPreview && (
        <ModalBottomTransfer
          preview={store.transferPreview}
          visible={store.previewModal && isFocused}
          onClose={store.closePreview}
          onSubmit={store.transferPointToReferrer}
        />
      )}
    </SheetScreen>
  );
});

const styles = StyleSheet.create({
  member: { alignItems: 'center', gap: 6, paddingHorizontal: 16, paddingBottom: 8 },
  sign: { marginLeft: 12 },
});
