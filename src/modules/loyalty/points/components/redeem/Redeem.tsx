/*
 * Runs the redeem page: a field for a code, a list of offers, and one detail sheet that both
 * share. A tapped offer goes to the sheet directly, while a typed code goes through the store,
 * whose result is picked up during render. The page keeps the text and the sheet's state; the
 * offers, the looked-up detail and the error flag live in the store.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { LoyaltyNavigation } from '../../../routes';
import type { RedeemDetail } from '../../models/RedeemDetail';
import { RewardCard } from '../pieces/RewardCard';
import { RewardList } from '../pieces/RewardList';
import { RedeemDetailModal } from './RedeemDetailModal';

/** Where a code is typed. Its sheet opens whenever the store has looked one up, for this page or for a link. */
export const Redeem = observer(function Redeem({ navigation }: { navigation: LoyaltyNavigation }) {
  const store = useStores().KudoraRootStore.Redeem;
  const { t } = useTranslation();
  const { disable } = useTheme().color.icon;
  const [code, setCode] = useState('');
  // Closing changes visible alone and leaves the model in place, so the sheet keeps its content
  // while it slides away. Until there is a first model, no sheet is mounted.
  const [sheet, setSheet] = useState<{ model?: RedeemDetail; visible: boolean }>({ visible: false });
  // The last detail from the store that this page has dealt with. It starts as null, so a detail
  // that is already there when the page mounts counts as new.
  const [seen, setSeen] = useState<RedeemDetail | null>(null);
  // Compares by reference, so a lookup that brings a new object counts as new even for the same
  // code.
  if (store.redeemDetail !== seen) {
    // Must be set whenever the two differ. Otherwise the test would stay true and React would
    // render again and again until it stops with an error.
    setSeen(store.redeemDetail);
    if (store.redeemDetail) setSheet({ model: store.redeemDetail, visible: !sheet.visible });
  }

  // Runs on each edit. The error mark belongs to the text that was tried, so it goes as soon as
  // the text changes.
  const takeCode = (text: string) => {
    store.setRedeemError(false);
    store.clear();
    setCode(text);
  };
  // The button is disabled for an empty field, so a code is there when this runs.
  const apply = async () => {
    const model = await store.getRedeemCodeDetail(code);
    // Three outcomes are told apart. A model clears the error, null sets it and keeps the text for
    // correction, and undefined leaves the mark as it was.
    if (model !== undefined) store.setRedeemError(!model);
    // Empties the field directly and not through takeCode, which would also call clear on the
    // store.
    if (model) setCode('');
  };

  return (
    <>
      <TextInput
        editable
        value={code}
        onChangeText={takeCode}
        placeholder={t('kudora.redeem.search.placeholder')}
        mode={store.isRedeemError ? InputTextModeEnum.ERROR : InputTextModeEnum.NORMAL}
        iconLeft={ImageManager.v2.icon20.gift_20px}
        iconLeftColor={disable}
        componentRight={
          <SubmitButton type="clear" text={t('redeem.apply.code.button')} disabled={!code} onPress={apply} />
        }
        containerStyle={styles.band}
      />
      <RewardList
        items={store.rewards}
        renderItem={(model) => (
          <RewardCard
            {...model}
            icon={ImageManager.v2.icon32.My_Redeem_Illus_32px}
            onPress={() => setSheet({ model, visible: true })}
          />
        )}
        refreshing={store.isLoadingList}
        onRefresh={() => store.fetchRedeemList()}
      />
      {sheet.model && (
        <RedeemDetailModal
          model={sheet.model}
          visible={sheet.visible}
          onClose={() => setSheet((shown) => ({ ...shown, visible: false }))}
          navigation={navigation}
        />
      )}
    </>
  );
});

/**
 * Pads the input band, as the list below brings its own margins.
 */
const styles = StyleSheet.create({ band: { padding: 16 } });
