/*
 * Opens a sheet with the terms and contents of one package. The cancellation section is put
 * together from the package's policy and placed before its other sections; after them come three
 * lists, of what is included, what is excluded and the stops of the trip. Those lists arrive as
 * props of their own, apart from `item`, so the caller must see that both belong to the same
 * package.
 */
import type { ReactNode } from 'react';
import { Platform, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { DashLine } from '@/common/components/Base/DashLine';
import { Dot } from '@/common/components/Base/Dot';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { DateManager } from '@/core/locale/DateManager';
import { Datetime } from '@/core/locale/Datetime';
import { readDate } from '@/core/locale/readDate';
import { useTranslation } from '@/core/locale/useTranslation';
import { localePackageType } from '../../locale/discovery';
import type { ActivityPackage } from '../../models/ActivityPackage';
import { cancellationSection } from '../../models/cancellationSection';
import { plainText } from '../../models/plainText';
import type { ProductDetail } from '../../stores/detail/ProductTypeStore';
import { ActivitiesModalBottom } from '../ActivitiesModalBottom';
import { DetailSections } from '../DetailSections';
import { Overlay } from '../Overlay';

/**
 * `item` may be missing: the policy is then undefined and there are no package sections, while the
 * three lists are still drawn from their own props.
 */
type Props = ProductDetail & { visible: boolean; onClose: () => void; item?: ActivityPackage; isConditional?: boolean };

/**
 * Returns an empty string for a missing or unreadable date, which the caller takes as having no
 * deadline.
 */
function deadlineInUtc(cancelBefore = ''): string {
  const date = readDate(cancelBefore);
  // Has to come before `toISOString`, which throws on an invalid date.
  if (!date || !DateManager.isValid(date)) return '';
  // `toISOString` moves the time to UTC: a date that stands for 23:30 at +07:00 reaches the
  // formatter as 16:30Z.
  return Datetime.formatParseZone(date.toISOString(), 'DD/MM/YYYY HH:mm');
}

/** What a package includes. While no day is chosen (`isConditional`), it names no deadline for cancelling. */
export function PackageDetailModal(props: Props) {
  // `isConditional` is true unless the caller says otherwise, so a caller that knows the day must
  // pass false. The deadline is worked out either way, and the flag goes to `DetailSections`.
  const { visible, onClose, item, includes, excludes, tripPlanner, isConditional = true } = props;
  const { complete, error } = useTheme().color.icon;
  const { height } = useWindowDimensions();
  const { t } = useTranslation();
  const { Check_Fill_16px, Close_Fill_16px } = ImageManager.v2.icon16;
  const deadline = deadlineInUtc(item?.cancellationPolicy?.cancelBefore);
  // `deadline &&` passes on the empty string when there is no deadline, so the introductory words
  // never appear without a time after them.
  const cancellation = cancellationSection(
    item?.cancellationPolicy?.type,
    deadline && t('activity.condition.cancel.before.desc') + deadline,
  );
  // The mark of a stop. A row stretches its children, so the mark's column is as high as the text,
  // and the dashes fill what the dot leaves, leading down towards the next stop.
  const stop = (
    <>
      <Dot color={complete} style={styles.dot} />
      <DashLine type="vertical" style={styles.dashes} />
    </>
  );
  // The sheet takes at most 80% of the window, 640 of 800 for instance, and longer content scrolls
  // inside it.
  return (
    <ActivitiesModalBottom
      visible={visible}
      onClose={onClose}
      header={{ title: t(localePackageType.modalPackageDetailHeader) }}
      style={{ maxHeight: height * 0.8 }}
    >
      <ScrollView tabIndex={0} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <DetailSections isConditional={isConditional} sections={[cancellation, ...(item?.packageDetails ?? [])]} />
        <Lines
          title={t(localePackageType.modalPackageDetailInclude)}
          lines={includes}
          mark={<SVGBase xml={Check_Fill_16px} color={complete} />}
        />
        <Lines
          title={t(localePackageType.modalPackageDetailExclude)}
          lines={excludes}
          mark={<SVGBase xml={Close_Fill_16px} color={error} />}
        />
        <Lines
          title={t(localePackageType.modalPackageDetailTripPlanner)}
          lines={tripPlanner.map(({ text }) => text)}
          mark={stop}
        />
      </ScrollView>
    </ActivitiesModalBottom>
  );
}

/**
 * A titled box with one marked row per line. The raw line is the React key, so lines in one list
 * must differ, and `plainText` is applied just to what is shown.
 */
function Lines({ title, lines, mark }: { title: string; lines: readonly string[]; mark: ReactNode }) {
  // An empty list takes its heading away too, so no title stands over an empty box.
  if (lines.length === 0) return null;
  return (
    <>
      <Title type="normal" text={title} />
      <Overlay style={styles.box}>
        {lines.map((line) => (
          <View key={line} style={styles.row}>
            <View style={styles.mark}>{mark}</View>
            <TextStyled size="bage" style={styles.text}>
              {plainText(line)}
            </TextStyled>
          </View>
        ))}
      </Overlay>
    </>
  );
}

/**
 * The mark has a fixed width of 16 and the text takes the rest, so wrapped lines stay aligned
 * beside the mark instead of running under it.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: Platform.OS === 'android' ? 8 : 16 },
  box: { marginTop: 8, marginBottom: 16, paddingVertical: 8 },
  row: { flexDirection: 'row', gap: 8 },
  mark: { width: 16, alignItems: 'center', paddingTop: 5 },
  dot: { width: 8, height: 8, borderRadius: 4, marginVertical: 4 },
  dashes: { flex: 1 },
  text: { flex: 1, paddingVertical: 4 },
});
