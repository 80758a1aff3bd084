import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { capitalized } from '@/core/locale/capitalized';
import { useTranslation } from '@/core/locale/useTranslation';
import type { BookingInfo } from '../../models/booking/BookingInfo';
import type { SSRModel } from '../../models/booking/SSRModel';
import { AddonTitleBold } from './AddonTitleBold';
import { BuyRow } from './BuyRow';
import { PassengerInsantSelect } from './PassengerInsantSelect';

type Props = {
  bookingInfo: BookingInfo;
  /** "Adult 2" */
  typeIndex: string;
  /** The passenger's offer. Without one the card says so, and has no price and no button. */
  selectedSSR: SSRModel | undefined;
  isSelect: boolean;
  title: string;
  subTitle?: string;
  /** Markup; wins over `image`, an address. */
  icon?: string;
  image?: string;
  /** Stands between the price and the passenger's type. */
  slash?: string;
  onPress: () => void;
  /** A tap on the card beside its button. */
  onPressOut?: () => void;
};

/** A passenger's card for an extra that is either bought or not. */
export function PassengerCardSelection(props: Props) {
  const { bookingInfo, typeIndex, selectedSSR, isSelect, title, subTitle, icon, image, slash = '/ ' } = props;
  const { t } = useTranslation();
  const { textComplete } = useTheme().color.typography;
  return (
    <PassengerInsantSelect bookingInfo={bookingInfo} typeIndex={typeIndex} onPress={selectedSSR && props.onPressOut}>
      <BuyRow
        offer={selectedSSR}
        isChosen={isSelect}
        passenger={bookingInfo.passenger}
        buttonText={t(isSelect ? 'flight.add.on.cancel.text' : 'flight.add.on.buy.text')}
        per={slash + capitalized(bookingInfo.passenger.type)}
        onPress={props.onPress}
      >
        {icon ? <SVGBase xml={icon} /> : <CachedImage source={{ uri: image }} style={styles.image} />}
        <View style={styles.shrink}>
          <View style={styles.title}>
            <AddonTitleBold style={styles.shrink}>{title}</AddonTitleBold>
            {isSelect && <SVGBase xml={ImageManager.v2.icon16.Check_Fill_16px} color={textComplete} />}
          </View>
          {!!subTitle && <TextStyled color="textPlaceholder">{subTitle}</TextStyled>}
        </View>
      </BuyRow>
    </PassengerInsantSelect>
  );
}

const styles = StyleSheet.create({
  image: { width: 32, height: 32, borderRadius: 8 },
  shrink: { flexShrink: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
