/*
 * Shows one package as a card that can be pressed as a whole, with two smaller targets inside it
 * for the dates and the details. The sign-in state picks the cheapest price, and the result feeds
 * both the spoken label of the name button and the price row at the foot. The card keeps no state:
 * presses go out through the callbacks, except signing in, which is handled here.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card, CardButton } from '@/common/components/Base/Card';
import { Divider } from '@/common/components/Base/Divider';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { priceText } from '@/common/components/UI/priceBars/priceText';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { signInAndReturn } from '@/modules/checkout/managers/signInAndReturn';
import { localePackageType } from '../../locale/discovery';
import type { ActivityPackage } from '../../models/ActivityPackage';
import { usageText } from '../../models/usageText';
import { Activities } from '../../routes';
import { ActivityPrice } from '../ActivityPrice';
import { CancellationChip, DurationChip } from '../factChips';
import { IconLine } from '../IconLine';
import { TagChips } from '../TagChips';

type Props = {
  item: ActivityPackage;
  currency: string;
  /**
   * Decides which price is looked up as well as how the price row is drawn, so it has to be the
   * current sign-in state.
   */
  isAuth: boolean;
  onPressCard: () => void;
  onOpenDetail: () => void;
  /** Without it, the line of the dates is part of the card. */
  onOpenTicketValidity?: () => void;
};

/**
 * Kept outside the component because it depends on no prop, so every card hands on the same
 * function. The route passed is the activity's detail, where a guest should land after signing in.
 */
const onLogin = () => signInAndReturn(Activities.Detail);

/** The card of one package. */
export function CardItem({ item, currency, isAuth, onPressCard, onOpenDetail, onOpenTicketValidity }: Props) {
  const { fillPrimary } = useTheme().color.icon;
  const { t } = useTranslation();
  // May be empty. The line is then left out, but its wrapper stays, because its `flex: 1` is what
  // pushes the detail link to the right edge.
  const calendarText = usageText(item, LocaleManager.locale);
  // Without a handler the wrapper is a plain `View`, so the dates are no button of their own and
  // do not take the press away from the card.
  const Usage = onOpenTicketValidity ? Touchable : View;
  // Can be missing when no price is found. The label then falls back to an amount of 0, while the
  // price row gets the missing value as it is and has to deal with it.
  const amounts = item.cheapestPrice(isAuth);
  const price = priceText(amounts?.sellingPrice(isAuth) ?? 0, currency);
  return (
    <Card testID="package" holdsButtons onPress={onPressCard} style={styles.card}>
      <CardButton accessibilityLabel={`${item.packageName}, ${price}`} onPress={onPressCard}>
        <TextStyled weight="bold" size="textSmall">
          {item.packageName}
        </TextStyled>
      </CardButton>
      <View style={styles.line}>
        <Usage onPress={onOpenTicketValidity} style={styles.usage}>
          {!!calendarText && (
            <IconLine
              icon="Calendar_16px"
              iconSize={18}
              iconColor={fillPrimary}
              color="textTextLink"
              text={calendarText}
            />
          )}
        </Usage>
        <Touchable
          accessibilityLabel={`${t(localePackageType.detailText)}, ${item.packageName}`}
          hitSlop={10}
          onPress={onOpenDetail}
          style={styles.line}
        >
          <TextStyled size="extraBage" color="textTextLink">
            {t(localePackageType.detailText)}
          </TextStyled>
          <SVGBase xml={ImageManager.v2.icon16.Right_S_16px} width={20} height={20} color={fillPrimary} />
        </Touchable>
      </View>
      <TagChips.ContainerNewLine style={styles.tags}>
        <DurationChip seconds={item.duration} style={styles.duration} />
        <CancellationChip type={item.cancellationPolicy?.type} />
      </TagChips.ContainerNewLine>
      <Divider containerStyle={styles.divider} />
      <ActivityPrice amounts={amounts} currency={currency} isMember={isAuth} onLogin={onLogin} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center' },
  usage: { flex: 1, marginRight: 8 },
  tags: { gap: 8 },
  duration: { paddingLeft: 0 },
  divider: { marginVertical: 6 },
});
