/*
 * Shows one consent from the setting it is given and keeps no state itself. The switch shows the
 * setting's value and passes a change to the setting's own onPress, so the new position appears
 * only when the parent hands down a new value.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Card } from '@/common/components/Base/Card';
import { Switch } from '@/common/components/Base/inputs/Switch';
import { Tag } from '@/common/components/Base/Tag';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { ConsentSetting } from '../stores/ConsentUIStore';

/**
 * The handler in the setting also decides the look: with onPress the card ends in a switch,
 * without it in the always-on tag. Of the three consents in the test, two show a switch and the
 * necessary one shows the tag.
 */
type Props = { setting: ConsentSetting; onDetails: () => void };

/** One use of the traveller's data: what it is for, its details, and its switch unless it is always on. */
export function ConsentCard({ setting: { title, icon, subTitle, value, onPress }, onDetails }: Props) {
  const { t } = useTranslation();
  // The styles are themed and therefore come from a hook, which has to run on every draw, before
  // the return.
  const styles = useStyles();
  return (
    <Card>
      <Title type="icon" text={title} icon={ImageManager.v2.icon32[icon]} iconNoColor style={styles.title} />
      <Text style={styles.text}>{subTitle}</Text>
      <View style={styles.row}>
        <Button
          type="clear"
          size="medium"
          text={t('consent.setting.cookies.detail')}
          iconRight={ImageManager.v2.icon16.Right_S_16px}
          iconsize={16}
          onPress={onDetails}
        />
        {onPress ? (
          <Switch
            mode="dark"
            value={value}
            onValueChange={onPress}
            accessibilityLabel={title}
            containerStyle={styles.switch}
          />
        ) : (
          <Tag mode="positive" text={t('consent.setting.always.on')} />
        )}
      </View>
    </Card>
  );
}

/**
 * The minimum height keeps the last row at 32 or more, whether it ends in the switch or in the
 * lower tag.
 */
const useStyles = themedStyles(({ typography }) => ({
  title: { alignItems: 'center' },
  text: { marginTop: 4, color: typography.textBody },
  switch: { marginRight: -8 }, // it is drawn smaller than its box
  row: { minHeight: 32, marginTop: 8, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
}));
