/*
 * Shows the first of a hotel's certificates as a panel with a seal, and its description again in a
 * sheet. Further certificates in the list are ignored by both. The panel's Section has no title,
 * so it gets no heading or "see more", just the closing line.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTranslation } from '@/core/locale/useTranslation';
import type { ModelCertificate } from '../../models/content/ModelCertificate';
import { HotelImageManager } from '../sections/HotelImageManager';
import { IconLine } from '../sections/IconLine';
import { SectionSheet, type SheetProps } from '../sections/SectionSheet';
import { SheetPanel, WrapItemDetail } from '../sections/WrapItem';
import { type Loading, Section, SectionSkeleton } from './Section';

type Certificates = readonly ModelCertificate[];

/**
 * A function, so the image is looked up at each render instead of once when the module loads.
 */
const seal = () => HotelImageManager.get('hotel.PROPERTY.FACILITY.GENERAL.SHA_PLUS');

/** A hotel's first certificate. */
export const SHACertified = memo(function SHACertified(props: Loading & { certificates: Certificates }) {
  const [first] = props.certificates;
  // Checked before the certificate, so a list still empty during loading shows a placeholder
  // instead of nothing.
  if (props.isLoad) return <SectionSkeleton height={80} />;
  // An empty list gives undefined here, and the section vanishes together with its line.
  if (!first) return null;
  return (
    <Section>
      <WrapItemDetail isDisableShowdow isWhiteOverlay style={styles.panel}>
        <SVGBase {...seal()} width={32} height={32} />
        <View style={styles.texts}>
          <TextStyled weight="bold" style={styles.name}>
            {first.name}
          </TextStyled>
          <TextStyled size="extraBage" style={styles.description}>
            {first.description}
          </TextStyled>
        </View>
      </WrapItemDetail>
    </Section>
  );
});

/**
 * Picks the first entry while destructuring data; with an empty list the sheet keeps its title and
 * has no panel.
 */
export function ModalSHACertified({ data: [first], ...sheet }: SheetProps<Certificates>) {
  const { t } = useTranslation();
  return (
    <SectionSheet {...sheet} title={t('hotel.content.header.shaCertified')}>
      {first && (
        <SheetPanel>
          <IconLine icon={seal()}>{t(first.description)}</IconLine>
        </SheetPanel>
      )}
    </SectionSheet>
  );
}

/**
 * The texts flex beside the fixed 32-point seal, so long descriptions wrap.
 */
const styles = StyleSheet.create({
  panel: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  name: { fontSize: FontManager.extraBage + 1 },
  description: { lineHeight: 18 },
});
