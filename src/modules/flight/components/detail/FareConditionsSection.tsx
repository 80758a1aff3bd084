/*
 * Lists the ticket's conditions with a tick or a cross each, under a button that leads to the fare
 * rules. The rows come ready-made from the price store, and the press handler comes from the
 * parent, so this section decides neither what is allowed nor where the button goes.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { PriceDetailUIStore } from '../../stores/detail/PriceDetailUIStore';
import { DetailSection } from './DetailSection';
import { FareRuleButton } from './FareRuleButton';

type Props = { uiStore: PriceDetailUIStore; onPressFareRule: () => void };

/** Whether the ticket can be given back or changed. */
export const FareConditionsSection = observer(function FareConditionsSection({ uiStore, onPressFareRule }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { Check_Fill_16px, Close_Fill_16px, Notice_Fill_16px } = ImageManager.v2.icon16;
  // The allow flag drives the icon, its colour and the text colour together, so a row has to be
  // changed in all three places. The notice icon at the end is the same for both outcomes and has
  // no press handler. The condition text is the row's key and must not repeat.
  return (
    <DetailSection
      title={t('flight.detail.fare.detail.condition.title')}
      note={<FareRuleButton onPress={onPressFareRule} />}
    >
      {uiStore.ticketsConditionsMetadata.conditions.map(({ allow, text }) => (
        <View key={text} style={styles.row}>
          <SVGBase
            xml={allow ? Check_Fill_16px : Close_Fill_16px}
            width={16}
            height={16}
            color={allow ? icon.complete : icon.secondary}
          />
          <Text numberOfLines={1} style={[styles.text, allow && styles.allowed]}>
            {text}
          </Text>
          <SVGBase xml={Notice_Fill_16px} width={16} height={16} color={icon.secondary} />
        </View>
      ))}
    </DetailSection>
  );
});

/**
 * The allowed style holds just a colour and is placed after the text style, whose colour it
 * replaces.
 */
const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flex: 1, fontSize: FontManager.extraSmall, color: typography.textBody },
  allowed: { color: typography.textComplete },
}));
