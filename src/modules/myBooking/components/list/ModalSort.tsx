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
  const [sortBy, orderBy] = store.state[page];
  const row = { containerStyle: styles.row, textStyle: styles.label };
  return (
    <ModalTop visible={visible} onClose={onClose}>
      <View style={styles.sheet}>
        <Text weight="semibold" style={styles.status}>
          {t(statusTabs[page].key)}
        </Text>
        <Title type="normal" text={t('mybooking.sortby.title')} style={styles.heading} />
        {sortList.map((field) => (
          <CheckBox
            key={field}
            {...row}
            text={t(`mybooking.sortby.${field}`)}
            value={field === sortBy}
            onPress={() => store.setSort(page, [field, orderBy])}
          />
        ))}
        <Title type="normal" text={t('mybooking.orderby.title')} style={styles.heading} />
        {orderList.map((order) => (
          <CheckBox
            key={order}
            {...row}
            text={t(`mybooking.orderby.${order.toLowerCase()}`)}
            value={order === orderBy}
            onPress={() => store.setSort(page, [sortBy, order])}
          />
        ))}
      </View>
    </ModalTop>
  );
});

const styles = StyleSheet.create({
  sheet: { padding: 16 },
  status: { fontSize: FontManager.body },
  heading: { marginTop: 16, marginBottom: 4 },
  row: { minHeight: 44 },
  label: { marginLeft: 10 },
});
