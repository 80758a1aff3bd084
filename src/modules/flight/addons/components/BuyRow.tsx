/*
 * Shows one extra for one passenger, with its price and a single button that either buys or
 * cancels. The row does not remember the choice: `isChosen` comes from the caller, and a press
 * goes back to it through `onPress`. With no offer, the product and the button give way to a short
 * notice.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { Passenger } from '../../models/booking/Passenger';
import type { SSRModel } from '../../models/booking/SSRModel';
import { headingName, priceOf } from '../models/addonTexts';
import { AddonTitleBold } from './AddonTitleBold';

type Props = {
  /** Without an offer the row only says so. */
  offer: SSRModel | undefined;
  /**
   * Turns the solid button into an outlined one in the error colour. The wording does not follow
   * by itself, so `buttonText` has to be passed to match.
   */
  isChosen: boolean;
  /** The passenger who gets it. */
  passenger: Passenger;
  buttonText: string;
  /** Follows the price: "/Adult". */
  per: string;
  /**
   * The same handler serves buying and cancelling, so the caller must tell them apart.
   */
  onPress: () => void;
  /** What is sold. */
  children: ReactNode;
};

/** An offer with its price, and the button that takes it or gives it back. */
export function BuyRow({ offer, isChosen, passenger, buttonText, per, onPress, children }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Stands after the hooks, since they must run in the same order whether or not there is an
  // offer.
  if (!offer)
    return (
      <TextStyled weight="semibold" color="textBody">
        {t('flight.add.on.text.not.available')}
      </TextStyled>
    );
  // The accessibility label adds the passenger's name, because the visible button text can be the
  // same for several passengers.
  return (
    <View style={styles.row}>
      <View style={styles.product}>{children}</View>
      <View style={styles.purchase}>
        <Button
          type={isChosen ? 'outline' : 'solid'}
          size="small"
          text={buttonText}
          accessibilityLabel={`${buttonText}, ${headingName(passenger)}`}
          onPress={onPress}
          style={[styles.button, isChosen && styles.cancel]}
          textStyle={[styles.buttonText, isChosen && styles.cancelText]}
        />
        <View style={styles.price}>
          <AddonTitleBold style={styles.amount}>{priceOf(offer)}</AddonTitleBold>
          <Text style={styles.per}>{per}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The two widths add up to 100%, so buttons line up from row to row.
 */
const useStyles = themedStyles(({ button, typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  product: { width: '70%', flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 8 },
  purchase: { width: '30%', gap: 8 },
  button: { paddingHorizontal: 4 },
  buttonText: { fontSize: FontManager.extraSmall },
  cancel: { borderColor: typography.textError },
  cancelText: { color: typography.textError },
  // One below the other on every card, whether or not they would fit into a line.
  price: { alignItems: 'center' },
  amount: { marginVertical: 0, color: button.primaryNormal },
  per: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
}));
