/*
 * Joins the NFT list and the detail of one NFT in a stack that starts at the list. The titles
 * given here are replaced once a screen calls useScreenTitle.
 */
import { titled } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { NTFS } from '../routes';
import { NFTDetailScreen } from './screens/NFTDetailScreen';
import { NFTMainScreen } from './screens/NFTMainScreen';

const Stack = createStack();

export const NTFStack = () => (
  <Stack.Navigator initialRouteName={NTFS.NFTMain}>
    <Stack.Screen name={NTFS.NFTMain} getComponent={() => NFTMainScreen} options={titled('nft.main.header')} />
    <Stack.Screen name={NTFS.NFTDetail} getComponent={() => NFTDetailScreen} options={titled('nft.detail.header')} />
  </Stack.Navigator>
);
