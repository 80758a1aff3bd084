/*
 * Lists the counters in a bottom sheet, each row with its logo and translated name. The component
 * keeps no state: the caller owns `visible`, and hears of a tap through `onPress` and of a
 * dismissal through `onClose`.
 */
import { Pressable } from 'react-native';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { CounterProvider } from '../models/PaymentChannel';
import { ImagesAll } from './ImagesAll';

type Props = {
  data: readonly CounterProvider[];
  visible: boolean;
  onClose: () => void;
  /**
   * `index` is the place in `data` as it was passed in, so a caller that sorts or filters the list
   * must look it up in that same list. A tap does not call `onClose`; closing the sheet after a
   * choice is up to the caller.
   */
  onPress: (provider: CounterProvider, index: number) => void;
};

/** Where the traveller wants to pay: a sheet with all counters. */
export function CounterProviderPicker({ data, visible, onClose, onPress }: Props) {
  const { t } = useTranslation();
  // `pressed` is handed to the row's style and to its content alike, so that background and name
  // change colour together. The row key joins label and id, and that pair must be unique within
  // `data`.
  const styles = useStyles();
  return (
    <ModalBottom visible={visible} onClose={onClose} modalProps={{ label: t('payment.change.counter.brand') }}>
      <ScrollViewWapper showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {data.map((provider, index) => (
          <Pressable
            key={`${provider.key_label} ${provider.id}`}
            role="button"
            onPress={() => onPress(provider, index)}
            style={({ pressed }) => [styles.row, pressed && styles.rowPressed]}
          >
            {({ pressed }) => (
              <>
                <ImagesAll icon={provider.icon} width={20} height={20} />
                <Text numberOfLines={1} weight="semibold" style={[styles.name, pressed && styles.namePressed]}>
                  {t(provider.key_label)}
                </Text>
              </>
            )}
          </Pressable>
        ))}
      </ScrollViewWapper>
    </ModalBottom>
  );
}

/**
 * The pressed styles come later in their arrays and so win over the plain ones. `flexShrink` lets
 * a long name be cut to its single line instead of running out of the row.
 */
const useStyles = themedStyles(({ icon, typography }) => ({
  list: { paddingHorizontal: 16, paddingVertical: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    height: 40,
    marginTop: 4,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: icon.strokeWhite,
  },
  rowPressed: { backgroundColor: icon.complete },
  name: { flexShrink: 1, color: typography.textPrimary },
  namePressed: { color: typography.textWhite },
}));
