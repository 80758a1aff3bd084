/*
 * Draws one found activity: pictures to slide through, a category pill, the name with place and
 * cancellation terms, and the price. The card, the pictures and the words all open the activity
 * through the same handler. The component is memoised, so a new render of the list redraws a row
 * only if its props have changed.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, CardButton } from '@/common/components/Base/Card';
import { Divider } from '@/common/components/Base/Divider';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { priceText } from '@/common/components/UI/priceBars/priceText';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { Translations } from '@/core/locale/Translations';
import { useTranslation } from '@/core/locale/useTranslation';
import { signInAndReturn } from '@/modules/checkout/managers/signInAndReturn';
import { KudoraManager } from '@/modules/loyalty/points/managers/KudoraManager';
import type { ModelActivitiesList } from '../../models/ModelActivitiesList';
import { placeLine } from '../../models/placeLine';
import { Activities } from '../../routes';
import { ActivitiesLike } from '../ActivitiesLike';
import { ActivityPrice } from '../ActivityPrice';
import { IconLine } from '../IconLine';
import { CategoryPill } from './CategoryPill';
import { SlidImages } from './SlidImages';

/**
 * onPress takes the id, so the list can give one and the same function to all rows. A new closure
 * for each row would undo the memo.
 */
type Props = { activitie: ModelActivitiesList; isAuthenticated: boolean; onPress: (activityId: string) => void };

/**
 * Nothing in it depends on a row, so a single function serves all cards.
 */
const signIn = () => signInAndReturn(Activities.List);

/** One row of the result list. */
export const ActivitiesCard = memo(function ActivitiesCard({ activitie, isAuthenticated, onPress }: Props) {
  const { activityId, activityName, image, categories, cancellationPolicy, amountFrom, currency } = activitie;
  const { icon } = useTheme().color;
  const { t } = useTranslation();
  const open = () => onPress(activityId);
  const place = placeLine(activitie);
  // Either false or the translated terms. The label key is made from the type in lower case:
  // FREE.CANCELLATION looks up activity.free.cancellation, so a type that can be cancelled needs a
  // label under such a key.
  const terms = cancellationPolicy.canCancel && t(`activity.${cancellationPolicy.type.toLowerCase()}`);
  // This text is for the spoken label alone; ActivityPrice draws the visible price from the same
  // amounts. The label joins name, place, terms and price after dropping the empty ones, so a card
  // without terms gets no stray comma.
  const price = priceText(amountFrom.sellingPrice(isAuthenticated), currency);
  // The checks run from left to right and stop at the first that fails, so for a guest neither the
  // label nor the points are asked about. The outcome only decides whether the price container
  // gets the narrow style.
  const earnsPoints =
    isAuthenticated && Translations.exists('product.use.with.kudora.tag') && KudoraManager.isEnableKudora();
  // A list reuses its rows: the keys keep one activity's picture page and opened pill from the next.
  return (
    <Card testID="activity" holdsButtons onPress={open} style={styles.card}>
      <SlidImages key={activityId} images={image} onPress={open} />
      <View style={styles.body}>
        <CategoryPill key={activityId} categories={categories} />
        <CardButton
          accessibilityLabel={[activityName, place, terms, price].filter(Boolean).join(', ')}
          onPress={open}
          style={styles.words}
        >
          <TextStyled weight="bold" size="small" numberOfLines={2}>
            {activityName}
          </TextStyled>
          <IconLine icon="Location_Fill_16px" text={place} />
          {terms && <IconLine icon="Check_Fill_16px" iconColor={icon.complete} color="textComplete" text={terms} />}
        </CardButton>
        <Divider containerStyle={styles.divider} />
        <ActivityPrice
          amounts={amountFrom}
          currency={currency}
          isMember={isAuthenticated}
          onLogin={signIn}
          containerPriceStyle={earnsPoints && styles.narrow}
        />
      </View>
      <ActivitiesLike activitie={activitie} />
    </Card>
  );
});

/**
 * The card itself has no padding, so that the pictures fill its width, and the body brings its
 * own. With narrow the price container neither grows nor shrinks and is as wide as its content.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: MAIN_PADDINGHORIZONTAL, marginBottom: 16, padding: 0 },
  body: { gap: 6, padding: 12 },
  words: { gap: 2 },
  divider: { marginVertical: 4 },
  narrow: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
});
