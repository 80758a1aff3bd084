/*
 * Lets the member enter a price and shows a preview of the order in a sheet. Only the typed price
 * and the open flag are held here, and both are lost when the screen unmounts. Continue opens the
 * sheet, which gets the fixed order along with the number made from the typed text. From there the
 * member can close it or go on to the point conditions.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Card } from '@/common/components/Base/Card';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { KudoraDetail, type LoyaltyScreenProps } from '../../routes';
import { TierPill } from '../components/pieces/TierPill';
import { useTierSchemeContext } from '../components/pieces/useTier';
import { ModalTopUp, type TopUpOrder } from '../components/topUp/ModalTopUp';
import { TopUpRateUpdate } from '../components/topUp/TopUpRateUpdate';

/**
 * The rate line, the price field and the order below share this, so they cannot show different
 * currencies. The order's figures fit together: VAT is 7% of the net price, 300 × 0.07 = 21, and
 * 300 + 21 + 10 = 331. No code works them out, so whoever changes one has to adjust the others by
 * hand.
 */
const CURRENCY = 'THB';

/** No service sells points yet: these figures are fixed, and confirming only closes the sheet. */
const sample: TopUpOrder = {
  accountName: 'Anan Suksawat and Family',
  accountNumber: 'WND9 - 9999 - 9999 - 9999',
  program: 'Wendora Kudora',
  paymentType: 'Counter Payment',
  currency: CURRENCY,
  netPrice: 300,
  vat: 21,
  processingFee: 10,
  totalPrice: 331,
};

export const Topup = observer(function Topup({ navigation }: LoyaltyScreenProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { fillPrimary } = useTheme().color.icon;
  // Taken from the context here because a hook cannot be called within the press handler that
  // needs it. The conditions screen gets these as its route params.
  const { detailParams } = useTierSchemeContext();
  // Kept as text so that the field shows exactly what was typed. It becomes a number only for the
  // sheet: "250" gives 250 and an empty field gives 0, while "1,000" gives NaN, which the fallback
  // turns into 0.
  const [price, setPrice] = useState('');
  // The sheet stays mounted and only its visible flag changes. Closing it leaves the price alone,
  // so a second press on continue shows the same number again.
  const [isPreviewing, setPreviewing] = useState(false);
  const { icon16, icon20 } = ImageManager.v2;
  // With taps set to "handled", a press on something touchable in the page works at once while the
  // keyboard is open; by default the first tap would only close the keyboard. The continue button
  // lies outside the scrolling part and so does not move with it.
  return (
    <>
      <KeyboardAwareScrollViewWapper keyboardShouldPersistTaps="handled" style={styles.page}>
        <View style={styles.white}>
          <Row ifJusBetween style={styles.balance}>
            <Title type="normal" text={t('kudora.topup.balance.title')} />
            <TierPill />
          </Row>
          <TextStyled color="textBody">
            The Top-up points can be used for Redeem, Transfer, and bring to calculate with Tier but can not refund back
            to money.
          </TextStyled>
          <Card style={styles.card}>
            <TopUpRateUpdate rateValuePerPoint={30} currency={CURRENCY} lastUpdated={new Date()} />
            <TextInput
              editable
              value={price}
              onChangeText={setPrice}
              keyboardType="number-pad"
              iconLeft={icon20.Bonus_Top_Up_20px}
              iconLeftColor={fillPrimary}
              placeholder={t('kudora.price.placeholder.text')}
              componentRight={<Text>{CURRENCY}</Text>}
            />
            <TextInput
              disabled
              editable={false}
              keyboardType="number-pad"
              iconLeft={icon20.Bonus_Fill_20px}
              placeholder={t('kudora.point.placeholder.text')}
              componentRight={<TextStyled color="textDisable">{t('kudora.unit.point')}</TextStyled>}
            />
            <Row style={styles.notice}>
              <SVGBase xml={icon16.Notice_16px} color={fillPrimary} />
              <TextStyled size="bage" color="textTextLink" style={styles.wide}>
                {t('Price is not including VAT 7% and Processing free')}
              </TextStyled>
            </Row>
          </Card>
        </View>
        <Title type="normal" text="Payment Medtod" style={styles.payment} />
      </KeyboardAwareScrollViewWapper>
      <FixBottomView>
        <Button type="solid" size="large" text={t('kudora.button.continue')} onPress={() => setPreviewing(true)} />
      </FixBottomView>
      <ModalTopUp
        order={sample}
        point={Number(price) || 0}
        visible={isPreviewing}
        onClose={() => setPreviewing(false)}
        onCondition={() => navigation.navigate(KudoraDetail.KudoraPointConditions, detailParams)}
      />
    </>
  );
});

/**
 * The balance row may wrap, so the tier pill drops to the next line when a long title leaves no
 * room. The notice text needs flex: 1 to take the width beside its icon and break there, since a
 * React Native text in a row does not shrink by itself. The large bottom margin under the payment
 * title lengthens the page, so that its end can be scrolled well up.
 */
const useStyles = themedStyles(({ background }) => ({
  page: { flex: 1, backgroundColor: background.whiteOverlay },
  white: { gap: 16, padding: 16, backgroundColor: background.white },
  balance: { alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  card: { gap: 16, padding: 16 },
  notice: { alignItems: 'center', gap: 6 },
  wide: { flex: 1 },
  payment: { margin: 16, marginBottom: 400 },
}));
