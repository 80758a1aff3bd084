/*
 * Shows a bottom sheet with a warning and a row for each contact that can receive a code. It keeps
 * no state: the parent says whether it is visible and which contacts there are, and hears of a
 * press through `onSelect`. The sheet does not close itself after a choice, so that too is up to
 * the parent.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { useTranslation } from '@/core/locale/useTranslation';
import { LinkRow } from '../../components/LinkRow';
import type { Choice, Destination } from '../models/Choice';

/**
 * `Destination` ties the type to its record, so that an e-mail address cannot be sent off as a
 * phone.
 */
type Props = { visible: boolean; choice: Choice; onClose: () => void; onSelect: (destination: Destination) => void };

/** Asks where the code for a forgotten password is to go. */
export function ModalResetPasswordChoice({ visible, choice: { email, mobile }, onClose, onSelect }: Props) {
  const { t } = useTranslation();
  const { icon, typography } = useTheme().color;
  const { Mail_24px, Phone_24px, Right_24px } = ImageManager.v2.icon24;
  // A contact that is missing from the choice gets no row; with neither, the warning and the title
  // remain. A row shows a formatted address or number but passes on the record itself. With an
  // e-mail address alone there is one row, and pressing it gives `{ type: 'email', record: email
  // }`, the shape that `ResetPasswordOTPRequest` takes.
  return (
    <ModalBottom visible={visible} onClose={onClose}>
      <ScrollView bounces={false} contentContainerStyle={styles.sheet}>
        <View style={styles.warning}>
          <SVGBase xml={ImageManager.v2.icon32.Notice_32px} width={64} height={64} color={typography.textError} />
          <Text centered weight="bold">
            {t('change.password.modal.reset.password.choice.warn.text')}
          </Text>
          <TextStyled centered size="textSmall" color="textBody">
            {t('change.password.modal.reset.password.choice.warn.description')}
          </TextStyled>
        </View>
        <Title type="normal" text={t('change.password.choice.selection')} />
        {email && (
          <LinkRow
            icon={<SVGBase xml={Mail_24px} color={icon.fillPrimary} />}
            title={t('Email')}
            notes={[t('Text Email'), TextFormatUtil.FormatSensorEmail(email.address)]}
            chevron={Right_24px}
            onPress={() => onSelect({ type: 'email', record: email })}
          />
        )}
        {mobile && (
          <LinkRow
            icon={<SVGBase xml={Phone_24px} color={icon.fillPrimary} />}
            title={t('Phone Number')}
            notes={[t('Text Message (SMS)'), TextFormatUtil.FormatSensorPhone(mobile.cnumber)]}
            chevron={Right_24px}
            onPress={() => onSelect({ type: 'phone', record: mobile })}
          />
        )}
      </ScrollView>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({ sheet: { gap: 12, padding: 16 }, warning: { alignItems: 'center', gap: 4 } });
