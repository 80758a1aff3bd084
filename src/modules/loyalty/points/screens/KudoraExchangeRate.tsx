/*
 * Shows what a unit of the currency costs in points, when that rate was last updated, and the
 * condition that goes with it. It loads nothing itself: the rate and the condition come from the
 * `KudoraUI` store, which `KudoraMain` has initialised, and the component draws again when they
 * change. Labels come from the translations, and the currency from `CurrencyManager`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { Row } from '@/common/components/Base/layout/Row';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useStores } from '@/common/functions/hook/useStores';
import { DateManager } from '@/core/locale/DateManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { session } from '@/core/session';
import { Notes, Panel } from '../components/pieces/Panel';
import { pointDisplayWithoutNumber } from '../models/pointsWording';

/**
 * Without `observer`, a rate that arrives after the first draw would not show.
 */
export const KudoraExchangeRate = observer(function KudoraExchangeRate() {
  // Read during render on purpose, since MobX tracks only what is read while the component draws.
  const { convertionRate, exchangeRateCondition } = useStores().KudoraRootStore.KudoraUI;
  const { conversionRate, lastUpdate } = convertionRate;
  const { t } = useTranslation();
  // Handed to the SVG as a property, because the icon takes its colour there and not from a style.
  const { fillPrimary } = useTheme().color.icon;
  // The unit follows the number: a rate of 100 takes the plural wording, a rate of 1 the singular.
  const spend = `${t('kudora.conversion.rate.spend.text')} ${conversionRate} ${pointDisplayWithoutNumber(conversionRate)}`;
  // The discount side is fixed at 1, because the rate is the number of points for one unit of the
  // currency. At a rate of 100 the card's line pairs 100 points with 1 unit.
  const discount = `${t('kudora.conversion.rate.discount.text')} 1 ${CurrencyManager.currency}`;
  return (
    <ScrollViewWapper useInsetBottom tabIndex={0} showsVerticalScrollIndicator={false}>
      <View style={styles.page}>
        <View>
          <TextStyled color="textBody">{t('kudora.exchange.rate.update.text')}</TextStyled>
          <Text>
            {`${t('kudora.last.updated.text')} `}
            <TextStyled weight="semibold" color="textTextLink">
              {`${DateManager.fullDateShortYearFormat(lastUpdate, session.locale)} | ${DateManager.getTimeFormat(lastUpdate)}`}
            </TextStyled>
          </Text>
        </View>
        <Card style={styles.page}>
          <TextStyled role="heading" aria-level={2} weight="bold" size="small">
            {t('kudora.exchange.points.usage.title')}
          </TextStyled>
          <Row style={styles.rate}>
            <SVGBase xml={ImageManager.v2.icon24.Discount_24px} width={24} height={24} color={fillPrimary} />
            <View style={styles.texts}>
              <Text weight="bold">{`${spend} : ${discount}`}</Text>
              <TextStyled color="textBody">{t('kudora.exchange.discount.rate.text')}</TextStyled>
            </View>
          </Row>
        </Card>
        <Panel>
          <Notes texts={[exchangeRateCondition]} />
        </Panel>
      </View>
    </ScrollViewWapper>
  );
});

/**
 * `page` serves both the outer view and the card, so a change to its gap or padding alters both.
 * `flex: 1` on `texts` keeps long wording in the space beside the icon, where it can wrap.
 */
const styles = StyleSheet.create({ page: { gap: 16, padding: 16 }, rate: { gap: 10 }, texts: { flex: 1 } });
