/*
 * Leads through the creation of a pincode: the store supplies the current step, PincodeFlow shows
 * it, and closing resets the store. As an observer the screen follows the store from step to step.
 */
import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { PincodeFlow } from '../components/PincodeFlow';

type Props = NativeStackScreenProps<ParamListBase>;

export const CreatePincodeScreen = observer(function CreatePincodeScreen({ navigation }: Props) {
  const { CreatePincodeUIStore: store } = useStores().MemberAccountRootStore;
  return (
    <PincodeFlow store={store} step={store.createPincodeMetadata} navigation={navigation} onClose={store.resetStore} />
  );
});
