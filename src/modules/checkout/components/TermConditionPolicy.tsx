/*
 * Shows a checkbox beside a sentence that names the pages to agree to, each one a link. The
 * configuration decides which pages appear, and the sentence is built from those that are left.
 * The parent holds the answer: the box and the plain words call `onToggleAccept`, while a press on
 * a link opens its page instead.
 */
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { LinkingManager } from '@/core/navigation/LinkingManager';

type Props = {
  isAccept: boolean;
  onToggleAccept: () => void;
  /** The context that the labels are translated with: "flight". */
  context: string;
  /** The end of the keys of the pages' addresses, where the product has pages of its own: ".flight". */
  keySuffix?: string;
};

/**
 * Keeps the order term, condition, policy and drops a page without an address, so no dead link is
 * drawn. With the suffix ".flight" the first key read is `app.term.url.flight`; if that gives
 * nothing, the key without the suffix is not tried.
 */
const links = (keySuffix: string) =>
  ['term', 'condition', 'policy'].flatMap((name) => {
    const address = ConfigurationManager.get(`app.${name}.url${keySuffix}`);
    return address ? { name, address } : [];
  });

/** What the traveller agrees to before paying. */
export function TermConditionPolicy({ isAccept, onToggleAccept, context, keySuffix = '' }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // The initializer runs on the first render only: a later change of `keySuffix` or of the
  // configuration does not reach a mounted component.
  const [pages] = useState(() => links(keySuffix));
  // Repeats the visible sentence for the checkbox's spoken label. The joining word is translated
  // with the name of the page after it and is left out before the first: term and policy give two
  // entries, and only the second begins with it.
  const words = pages.map(({ name }, n) =>
    [n > 0 && t('reservation.agreement.and', { context: name }), t(`reservation.agreement.${name}.text`, { context })]
      .filter(Boolean)
      .join(' '),
  );
  return (
    <View style={styles.row}>
      <CheckBox
        value={isAccept}
        accessibilityLabel={[t('reservation.agreement', { context }), ...words].join(' ')}
        onPress={onToggleAccept}
      />
      <Text style={styles.text}>
        <Text onPress={onToggleAccept} style={styles.text}>
          {t('reservation.agreement', { context })}
        </Text>
        {pages.map(({ name, address }, n) => (
          <Fragment key={name}>
            <Text onPress={onToggleAccept} style={styles.text}>
              {n > 0 ? ` ${t('reservation.agreement.and', { context: name })} ` : ' '}
            </Text>
            <Text
              accessibilityRole="link"
              underline
              onPress={() => LinkingManager.openUrl(address)}
              style={styles.link}
            >
              {t(`reservation.agreement.${name}.text`, { context })}
            </Text>
          </Fragment>
        ))}
      </Text>
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  text: { flexShrink: 1, marginVertical: 0, fontSize: FontManager.extraSmall },
  link: { marginVertical: 0, fontSize: FontManager.extraSmall, color: typography.textTextLink },
}));
