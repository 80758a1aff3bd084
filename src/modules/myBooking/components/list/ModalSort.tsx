/*
 * Draws a sheet with two radio groups, one for the field and one for the direction by which a
 * single status list is sorted. The current pair comes from the shared UI store under the page's
 * number, and a tap sends a whole new pair back through `setSort`. The sheet holds no copy of the
 * choice, so what it marks follows the store, and closing it has nothing to save.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { ModalTop } from '@/common/components/Base/sheets/ModalTop';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { orderList, sortList } from '../../models/sorting';
import { type StatusNumber, statusTabs } from '../../models/statusTabs';

type Props = { visible: boolean; page: StatusNumber; onClose: () => void };

/** Chooses the order of one list. Each tap counts at once. */
export const ModalSort = observer(function ModalSort({ visible, page, onClose }: Props) {
  const store = useStores().MyBookingRootStore.myBookingUIStore;
  const { t } = useTranslation();
  // A tap replaces one half of the pair and passes the other on as it was. From `['updatedAt',
  // 'DESC']`, a tap on `startDate` stores `['startDate', 'DESC']`.
  const [sortBy, orderBy] = store.state[page];
  const title = t('mybooking.sortby.title');
  return (
    <ModalTop visible={visible} onClose={onClose} label={title}>
      <View style={styles.sheet}>
        <Text role="heading" aria-level={2} weight="semibold" style={styles.status}>
          {t(statusTabs[page].key)}
        </Text>
        <Choice
          title={title}
          options={sortList}
          chosen={sortBy}
          textOf={(field) => t(`mybooking.sortby.${field}`)}
          onChoose={(field) => store.setSort(page, [field, orderBy])}
        />
        <Choice
          title={t('mybooking.orderby.title')}
          options={orderList}
          chosen={orderBy}
          textOf={(order) => t(`mybooking.orderby.${order.toLowerCase()}`)}
          onChoose={(order) => store.setSort(page, [sortBy, order])}
        />
      </View>
    </ModalTop>
  );
});

/**
 * One `Option` type binds the list, the chosen value and both callbacks, so the field group cannot
 * hand a direction to `onChoose`.
 */
type ChoiceProps<Option> = {
  title: string;
  options: readonly Option[];
  chosen: Option;
  textOf: (option: Option) => string;
  onChoose: (option: Option) => void;
};

/**
 * The option equal to `chosen` is the marked one. Options must differ from each other, because
 * each text is also the React key of its row.
 */
function Choice<Option extends string>({ title, options, chosen, textOf, onChoose }: ChoiceProps<Option>) {
  return (
    <View role="radiogroup" aria-label={title}>
      <Title type="normal" text={title} style={styles.heading} />
      {options.map((option) => (
        <CheckBox
          key={option}
          isOneOf
          text={textOf(option)}
          value={option === chosen}
          onPress={() => onChoose(option)}
          containerStyle={styles.row}
          textStyle={styles.label}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 16 },
  status: { fontSize: FontManager.body },
  heading: { marginTop: 16, marginBottom: 4 },
  row: { minHeight: 44 },
  label: { marginLeft: 10 },
});
