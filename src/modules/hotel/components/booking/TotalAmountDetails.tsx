/*
 * Puts a heading above the breakdown of a stay's total amount, for use within a page or, through
 * the second component, in a popup of its own.
 */
import { StyleSheet, View } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Popup } from '@/common/components/UI/Popup';
import { useTranslation } from '@/core/locale/useTranslation';
import type { DetailsTotalAmount } from '../../models/booking/detailsTotalAmount';
import type { SheetProps } from '../sections/SectionSheet';
import { ContentTotalAmount } from './ContentTotalAmount';

/** The breakdown under its heading. */
export function TotalAmountDetails({ data }: { data: DetailsTotalAmount }) {
  const { t } = useTranslation();
  return (
    <View style={styles.box}>
      <TextStyled role="heading" aria-level={2} centered weight="bold" size="small">
        {t('hotel.modal.details.title')}
      </TextStyled>
      <ContentTotalAmount detailsTotalAmount={data} />
    </View>
  );
}

/**
 * Takes out `data` for the breakdown and passes the other props on to the popup untouched.
 */
export const TotalAmountDetailsPopup = ({ data, ...popup }: SheetProps<DetailsTotalAmount>) => (
  <Popup {...popup}>
    <TotalAmountDetails data={data} />
  </Popup>
);

/**
 * `flexShrink` lets the box become lower than its content where the space is short, which a React
 * Native view does not do by default.
 */
const styles = StyleSheet.create({ box: { flexShrink: 1, gap: 12, padding: 16 } });
