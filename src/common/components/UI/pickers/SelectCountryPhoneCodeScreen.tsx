import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { fieldAt } from '@/common/functions/fieldAt';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import { ChoiceList } from './ChoiceList';

/** What callers pass with the route. */
type SelectCountryPhoneCodeParams = {
  /** The form store whose phone field gets the chosen code. */
  store: object;
  /** The name of that field; dots lead into its records: "mobileNumber". */
  valueName: string;
  /** The field's present calling code, to stand first. */
  valueSelected?: string;
};
type Props = { route: { params?: object }; navigation: { goBack: () => void; isFocused: () => boolean } };

/** The screen on which travellers choose the calling code of a phone number. */
export const SelectCountryPhoneCodeScreen = observer(function SelectCountryPhoneCodeScreen(props: Props) {
  const { route, navigation } = props;
  const params: Partial<SelectCountryPhoneCodeParams> = route.params ?? {};
  const { SelectCountryPhoneCodeStore: list } = useStores();
  const { t } = useTranslation();
  const field = fieldAt<Partial<PhoneNumberValue>>(params.store, params.valueName);
  const [phoneCode, setPhoneCode] = useState(() => field.read()?.phoneCode);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useLayoutEffect(() => {
    list.getPhoneCountry(params.valueSelected ?? '').catch(() => {}); // the list keeps what it has
    return list.clearSearch;
  }, []);

  const done = () => {
    if (!navigation.isFocused()) return; // pressed twice
    field.write({ ...field.read(), phoneCode });
    navigation.goBack();
  };
  return (
    <ChoiceList
      items={list.getPhoneList.map((each) => ({
        phoneCode: each,
        valueId: each.id,
        valueTitle: `${each.country.name ?? ''} (+${each.code ?? ''})`,
        valueIcon: each.country.flagIconUrl,
      }))}
      markedId={phoneCode?.id}
      onChoose={(choice) => setPhoneCode(choice.phoneCode)}
      searchField={{
        placeholder: t('member.select.country.placeolder.search'),
        iconLeft: ImageManager.icon16.search,
        iconLeftColor: ColorManager.main1,
      }}
      search={list.search}
      onSearch={list.setSearch}
      onDone={phoneCode && done}
    />
  );
});
