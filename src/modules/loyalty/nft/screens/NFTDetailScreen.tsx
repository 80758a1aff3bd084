/*
 * Shows one NFT with its picture and texts, and a button at the bottom that redeems it. The list
 * screen hands the NFT and the page name to NFTRootStore before it navigates, so this screen reads
 * them there and not from route params. Redeeming itself is left to the detail store.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { Card } from '@/common/components/Base/Card';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { Loading } from '@/common/components/Base/loading/Loading';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { shadows } from '@/common/components/Base/theme/shadows';
import { showPictures } from '@/common/components/UI/gallery/showPictures';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { useScreenTitle } from '../../flow/useScreenTitle';
import { wholePoints } from '../../points/models/pointsWording';
import type { LoyaltyScreenProps } from '../../routes';

export const NFTDetailScreen = observer(function NFTDetailScreen({ navigation }: LoyaltyScreenProps) {
  const { nft, pagename, NFTDetailUIStore: store } = useStores().NFTRootStore;
  const { t } = useTranslation();
  // Stands above the early returns, because hooks must run in the same order on each render.
  useScreenTitle(navigation, pagename);
  // The spinner replaces the whole page, button included, so redeeming cannot be tapped again
  // while the store is loading.
  if (store.loading) return <Loading />;
  // With no NFT selected the screen stays blank; the lines below would fail on its fields.
  if (!nft) return null;
  // redeemed picks the button's label and also disables it.
  const { imageUrl, redeemed } = nft;
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Card
          radiusSize={24}
          accessibilityLabel={nft.name}
          onPress={() => showPictures([{ imageUrl }])}
          style={styles.frame}
        >
          <CachedImage source={{ uri: imageUrl }} resizeMode="cover" style={styles.picture} />
        </Card>
        <Title text={nft.name} textStyle={styles.name} />
        <Text>{t('nft.detail.collection.name', { value: nft.collectionName })}</Text>
        <Text>{t('nft.detail.rarity', { value: nft.rarity })}</Text>
        <TextStyled color="textPlaceholder">{nft.description}</TextStyled>
      </ScrollView>
      <FixBottomView>
        <Button
          type="solid"
          size="large"
          text={t(redeemed ? 'nft.detail.button.redeemed' : 'nft.detail.button.redeem', {
            value: wholePoints(nft.bonus),
          })}
          disabled={redeemed}
          onPress={() => store.onPressRedeem()}
        />
      </FixBottomView>
    </>
  );
});

/**
 * The frame is a centred square of at most 329. On a screen 393 wide the page padding leaves 393 -
 * 32 = 361, so the frame stops at 329; on one 320 wide it takes the 288 that are left. Zero
 * padding and the hidden overflow let the picture fill the card up to its rounded edge.
 */
const styles = StyleSheet.create({
  page: { gap: 12, padding: 16, paddingTop: 12 },
  frame: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 329,
    aspectRatio: 1,
    marginBottom: 12,
    padding: 0,
    overflow: 'hidden',
    ...shadows.round,
  },
  picture: { width: '100%', height: '100%' },
  name: { fontSize: FontManager.small },
});
