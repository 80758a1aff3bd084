import { observer } from 'mobx-react-lite';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { MobileNumberField } from '@/modules/memberAccount/components/MobileNumberField';
import { SheetPage } from '../../components/SheetPage';
import { useFilled } from '../../components/useFilled';

type Props = {
  /** Puts into the store what the form starts with. */
  fill: () => void;
  /** The label of the button. */
  button: string;
  disabled?: boolean;
  onSubmit: () => unknown;
};

/** The one field for a number that is added or changed. */
export const MobileForm = observer(function MobileForm({ fill, button, disabled, onSubmit }: Props) {
  const { MobileAccountUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  const isFilled = useFilled(fill);
  const placeholder = t('member.signin.mobile.placeolder.username');
  return (
    <SheetPage buttons={<SubmitButton text={t(button)} disabled={disabled} onPress={() => onSubmit()} />}>
      {isFilled && <MobileNumberField anyCountry store={store} mode={store.checkUsername} placeholder={placeholder} />}
    </SheetPage>
  );
});
