/*
 * Frames a finished receipt with a logo bar above and a done button below. The receipt comes
 * ready-made in the route params, so this screen knows nothing of the transaction itself.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { LoyaltyScreenProps, ReceiptParams } from '../../routes';

/**
 * The params may be missing as a whole or in part. Without a component the body stays empty, and
 * the button still works.
 */
export function TransactionReceipt({ route: { params } }: LoyaltyScreenProps<ReceiptParams>) {
  const store = useStores().KudoraRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  // The caller's redirect runs first, then the points tab index goes back to 0. Without a redirect
  // only the index is set. Nothing waits for what redirect returns, and if it throws, the index
  // stays as it was.
  const finish = () => {
    params?.redirect?.();
    store.setIndexTab(0);
  };
  return (
    <SafeAreaWrapperContent noneFocus={['bottom']}>
      <View style={styles.bar}>
        <SVGBase xml={ImageManager.v2.commons.logo_horizontal} />
      </View>
      <MainLayout style={styles.body}>{params?.component}</MainLayout>
      <FixBottomView>
        <Button type="solid" size="large" text={t('kudora.button.done.text')} onPress={finish} />
      </FixBottomView>
    </SafeAreaWrapperContent>
  );
}

const useStyles = themedStyles(({ button }) => ({
  bar: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 68,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: button.primaryNormal,
  },
  body: { flex: 1 },
}));
