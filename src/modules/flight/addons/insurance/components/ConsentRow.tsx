/*
 * Shows a checkbox beside a sentence whose middle part looks like a link. The box reports the
 * opposite of `isGiven` through `onChange`, while the words open a popup with the whole text,
 * whose button reports `true`. The row keeps no copy of the consent: the parent holds it and
 * passes it back as `isGiven`. Just the popup's visibility is kept here, by `useModal`.
 */
import { View } from 'react-native';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { useModal } from '../../components/useModal';
import { ConsentPopup } from './ConsentPopup';

/** The consent to the insurer's use of personal data. Its words open the whole text. */
export function ConsentRow({ isGiven, onChange }: { isGiven: boolean; onChange: (isGiven: boolean) => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const popup = useModal();
  // The sentence comes in three parts so that the middle one can be styled apart. The checkbox
  // joins the same parts into its accessibility label.
  const prefix = t('flight.add.on.consent.text.prefix');
  const link = t('flight.add.on.consent.text.button');
  const suffix = t('flight.add.on.consent.text.suffix');
  return (
    <View style={styles.row}>
      <CheckBox value={isGiven} accessibilityLabel={`${prefix} ${link} ${suffix}`} onPress={() => onChange(!isGiven)} />
      <Touchable onPress={popup.open} style={styles.words}>
        <Text style={styles.text}>
          {`${prefix} `}
          <Text underline style={[styles.text, styles.link]}>
            {link}
          </Text>
          {` ${suffix}`}
        </Text>
      </Touchable>
      <ConsentPopup
        title={t('flight.add.on.insurance.consent.title')}
        text={t('flight.add.on.insurance.consent.value')}
        visible={popup.isVisible}
        onClose={popup.close}
        onPress={() => {
          // Agreeing in the popup gives the consent outright instead of toggling it, so a consent
          // already given stays given.
          onChange(true);
          popup.close();
        }}
      />
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  words: { flex: 1, marginLeft: 12 },
  text: { marginVertical: 0, fontSize: FontManager.extraSmall },
  link: { color: typography.textTextLink },
}));
