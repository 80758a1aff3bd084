/*
 * Lists the NFTs in two columns under a search box. An effect asks the store for them when the
 * screen opens and when its route params change, and pulling down asks again. Searching only
 * filters what is already loaded.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { FlatList } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { PullToRefresh } from '@/common/components/Base/layout/PullToRefresh';
import { Loading } from '@/common/components/Base/loading/Loading';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { useScreenTitle } from '../../flow/useScreenTitle';
import { type LoyaltyScreenProps, type NFTParams, NTFS } from '../../routes';
import { NFTCard } from '../components/NFTCard';
import type { NFT } from '../NFT';

export const NFTMainScreen = observer(function NFTMainScreen({ navigation, route }: LoyaltyScreenProps<NFTParams>) {
  const nftStore = useStores().NFTRootStore;
  const store = nftStore.NFTMainUIStore;
  const styles = useStyles();
  const { params } = route;
  const { bottom } = useInsets();
  // Lowered before the filter compares it, while searchKey is taken as it comes: 'RARE' finds a
  // key that holds 'rare'.
  const [search, setSearch] = useState('');
  useScreenTitle(navigation, params?.name);
  // void drops the result, since React would take a returned value for the clean-up. The
  // dependency is params itself: a fresh {} on each render would fetch again and again.
  useEffect(() => void store.fetchNFTs(params ?? {}), [store, params]);

  // Stays below the hooks. The search text belongs to this component, so it outlasts the spinner.
  if (store.loading) return <Loading />;
  const open = (nft: NFT) => {
    // Selecting comes first, because the detail screen takes its NFT from the root store.
    nftStore.select(nft, params?.name ?? '');
    navigation.navigate(NTFS.NFTDetail);
  };
  return (
    <>
      <TextInput
        editable
        changeRealtime
        value={search}
        onChangeText={setSearch}
        iconLeft={ImageManager.v2.icon20.Search_20px}
        iconLeftColor="#9EAFBC"
        placeholder="Name NFT, Collection, Rarity "
        containerStyle={styles.search}
      />
      <FlatList
        data={nftStore.nfts.filter(({ searchKey }) => searchKey.includes(search.toLowerCase()))}
        numColumns={2}
        renderItem={({ item }) => <NFTCard nft={item} onPress={() => open(item)} />}
        refreshControl={<PullToRefresh refreshing={false} onRefresh={() => store.fetchNFTs(params ?? {})} />}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.grid}
        contentContainerStyle={{ paddingBottom: bottom }}
        columnWrapperStyle={styles.pair}
      />
    </>
  );
});

/**
 * The gap of 16 in a pair matches the 16 that NFTCard subtracts before halving the width, so the
 * two must change together.
 */
const useStyles = themedStyles(({ background }) => ({
  search: { margin: 16, marginTop: 8 },
  grid: { flex: 1, backgroundColor: background.whiteOverlay },
  pair: { gap: 16, paddingHorizontal: 16, paddingVertical: 8 },
}));
