/*
 * Shows the markets in a bottom sheet and holds a press on a row as a pending choice, which
 * reaches the caller only when the button below is pressed. With a `current` market the sheet
 * changes or removes it, without one it adds. Each way out runs through `close`, which drops the
 * pending choice, so the next opening starts from `current` again.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { chosenState } from '@/common/components/Base/chosenState';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { capitalized } from '@/core/locale/capitalized';
import { useTranslation } from '@/core/locale/useTranslation';
import { localeSelectPackage } from '../../../locale/booking';
import type { Target } from '../../../models/PaxAmount';

type Props = {
  visible: boolean;
  data: readonly Target[];
  /** The market that is being changed; without one, another is being added. */
  current?: Target;
  onSelect: (market: Target) => void;
  onRemove: (market: Target) => void;
  onClose: () => void;
};

/** The markets that have prices of their own: to add one, or to change or remove one that is listed. */
export function NationalityModal({ visible, data, current, onSelect, onRemove, onClose }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // The row pressed since the sheet opened. MarketGroups keeps this component mounted while it is
  // hidden, so the choice would still be there at the next opening if `close` did not clear it.
  const [touched, setTouched] = useState<Target>();
  // Opened for market A this is A, and after a press on B it is B. When a market is being added it
  // is undefined until a row is pressed, which keeps the confirming button disabled.
  const pending = touched ?? current;
  const close = () => {
    setTouched(undefined);
    onClose();
  };
  // Makes a press handler that acts first and closes after; the market is the one known at the
  // render that made the handler.
  const closeAfter = (act: (market: Target) => void, market?: Target) => () => {
    // The buttons are still drawn while the sheet slides away. Without the check on `visible`, a
    // second press on remove in that time would call `onRemove` again.
    if (market && visible) act(market);
    close();
  };
  return (
    <ModalBottom visible={visible} onClose={close}>
      <Title type="normal" text={t(localeSelectPackage.nationalityTitle)} style={styles.header} />
      <ScrollViewWapper style={styles.list}>
        {data.map((market) => {
          // Markets are compared by code, not by object. The background follows the pending row,
          // while the text colour stays on the current one, so both can be seen before a change is
          // confirmed.
          const isPending = market.code === pending?.code;
          return (
            <Touchable
              key={market.code}
              {...chosenState(isPending)}
              onPress={() => setTouched(market)}
              style={[styles.row, isPending && styles.pending]}
            >
              <Text weight={isPending ? 'semibold' : 'regular'} style={market.code === current?.code && styles.current}>
                {capitalized(market.name)}
              </Text>
            </Touchable>
          );
        })}
      </ScrollViewWapper>
      <View style={styles.buttons}>
        {current && (
          <Button
            type="solid"
            size="large"
            text={t(localeSelectPackage.removeTextButton)}
            onPress={closeAfter(onRemove, current)}
            containerStyle={styles.button}
          />
        )}
        <Button
          type="solid"
          size="large"
          text={t(current ? localeSelectPackage.changeTextButton : 'flight.button.done')}
          disabled={!pending}
          onPress={closeAfter(onSelect, pending)}
          containerStyle={styles.button}
        />
      </View>
    </ModalBottom>
  );
}

const useStyles = themedStyles(({ background, typography }) => ({
  header: { padding: 16, paddingBottom: 8 },
  list: { flexGrow: 0, flexShrink: 1 },
  row: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 16 },
  pending: { backgroundColor: background.whiteOverlay },
  current: { color: typography.textComplete },
  buttons: { flexDirection: 'row', gap: 12, padding: 16 },
  button: { flex: 1 },
}));
