/*
 * Renders labelled values, either one line at a time or from a table whose rows know their switch,
 * their title and how to read their text from a source.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { useTranslation } from '@/core/locale/useTranslation';
import { type FieldRow, isVisible } from '../../models/FieldRow';

/** A label and its value, side by side. */
export function FieldLine({ titleKey, text }: { titleKey: string; text?: string }) {
  // An empty or absent text is shown as '-', so a line never lacks a value.
  const { t } = useTranslation();
  return (
    <View style={styles.line}>
      <Text weight="semibold" style={styles.title}>
        {t(titleKey)}
      </Text>
      <Text right style={styles.value}>
        {text || '-'}
      </Text>
    </View>
  );
}

/**
 * Sharing Source between the two props makes the compiler reject a table meant for another kind of
 * object.
 */
type Props<Source> = { rows: readonly FieldRow<Source>[]; source: Source };

/** The rows of a table that are switched on. */
export const FieldRows = observer(function FieldRows<Source>({ rows, source }: Props<Source>) {
  // Each configKey is also the React key, so it has to be unique within a table. Hidden rows are
  // filtered out first, and their text function is not called.
  return (
    <>
      {rows
        .filter(({ configKey }) => isVisible(configKey))
        .map(({ configKey, titleKey, text }) => (
          <FieldLine key={configKey} titleKey={titleKey} text={text(source)} />
        ))}
    </>
  );
});

/**
 * The title takes the remaining width, while a long value is held to 60% of the line.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12, marginTop: 10 },
  title: { flex: 1 },
  value: { maxWidth: '60%' },
});
