/*
 * Shows three labelled lines in a card: the invoice's number, name and address. The label is a
 * translation key, and the value is printed as it comes.
 */
import { Card } from '@/common/components/Base/Card';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = { numbers: string; name: string; address: string; isGrey?: boolean };

/** The name and address on a booking's tax invoice. */
export function TaxAddress({ numbers, name, address, isGrey }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Builds one line, such as "Name : Smith" with the value in bold. Grey is set on the outer and
  // the inner text alike, so that label and value fade together.
  const line = (label: string, value: string) => (
    <Text style={isGrey ? styles.grey : styles.label}>
      {t(label)}
      <Text weight="bold" style={isGrey && styles.grey}>{` : ${value}`}</Text>
    </Text>
  );
  return (
    <Card style={styles.card}>
      {line('tour.tax.invoice.field.numbers.title', numbers)}
      {line('tour.tax.invoice.field.name.title', name)}
      {line('tour.tax.invoice.field.address.title', address)}
    </Card>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  card: { gap: 4 },
  label: { color: typography.textBody },
  grey: { color: typography.textDisable },
}));
