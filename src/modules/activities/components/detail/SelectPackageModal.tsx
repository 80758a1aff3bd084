/*
 * Wraps the list of packages in a titled sheet that scrolls. Visibility belongs to the parent, and
 * a press on a card goes straight to the parent's callback without closing the sheet here.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { localePackageType } from '../../locale/discovery';
import type { ActivityDetail } from '../../models/ActivityDetail';
import { ActivitiesModalBottom } from '../ActivitiesModalBottom';
import { type PackageActions, PackageType } from './PackageType';

type Props = PackageActions & { detail: ActivityDetail; visible: boolean; onClose: () => void };

/** The packages of an activity on a sheet, to choose one from. */
export function SelectPackageModal({ visible, onClose, ...packages }: Props) {
  // What is left after `visible` and `onClose` is just what the list takes: the activity and the
  // two callbacks.
  const { t } = useTranslation();
  return (
    <ActivitiesModalBottom
      visible={visible}
      onClose={onClose}
      header={{ title: t(localePackageType.modalSelectPackageHeader) }}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.packages}>
        <PackageType {...packages} />
      </ScrollView>
    </ActivitiesModalBottom>
  );
}

/**
 * The list sets no side padding of its own, so the sheet has to supply it.
 */
const styles = StyleSheet.create({ packages: { paddingHorizontal: MAIN_PADDINGHORIZONTAL } });
