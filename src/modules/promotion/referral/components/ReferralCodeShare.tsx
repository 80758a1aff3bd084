/*
 * Offers the member's code in several forms: a QR code if the configuration asks for it, the bare
 * code to copy, and a link to share. The link is built once per render from the configured address
 * and the code, and the QR code, the share sheet and the visible text all use that same string.
 * The component keeps no state and relies on its caller for the code.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Card } from '@/common/components/Base/Card';
import { Divider } from '@/common/components/Base/Divider';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { QRCode } from '@/common/components/UI/qr/QRCode';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { clipboard } from '@/platform/device/clipboard';
import { share } from '@/platform/links/share';

/** The member's own code, and the ways to pass it on. */
export function ReferralCodeShare({ referrerCode }: { referrerCode: string }) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Encoding keeps special characters inside the parameter: the code A&1 gives ?r=A%261, where a
  // bare & would end the value after A. The question mark is added here, so the configured address
  // must not bring a query of its own.
  const link = `${ConfigurationManager.get('app.dynamic.link.url') ?? ''}?r=${encodeURIComponent(referrerCode)}`;
  // The link goes out twice, inside the translated message and as a separate url.
  const shareLink = () =>
    share.text(t('REFERRAL.LINK.TEXT.SHARE.MASSAGE', { link }), {
      title: t('REFERRAL.LINK.TEXT.SHARE.TITLE'),
      subject: t('REFERRAL.LINK.TEXT.SHARE.SUBJECT'),
      url: link,
    });
  // The QR card needs the setting to be exactly the text 1; with any other value, or none, it is
  // left out. The copy button puts the bare code on the clipboard, without the link around it.
  return (
    <View>
      {ConfigurationManager.get('referral.screen.should.show.qr') === '1' && (
        <Card style={styles.qr}>
          <QRCode value={link} />
        </Card>
      )}
      <Title text={t('REFERRAL.LINK.TEXT.YOU.R.REFERRAL.CODE')} />
      <Row style={styles.code}>
        <Text weight="semibold" numberOfLines={1} style={styles.grow}>
          {referrerCode}
        </Text>
        <Button
          type="clear"
          size="medium"
          text={t('REFERRAL.LINK.TEXT.COPY')}
          onPress={() => clipboard.copy(referrerCode)}
        />
      </Row>
      <Divider text={t('REFERRAL.LINK.TEXT.OR.SHARE.LINK')} containerStyle={styles.divider} />
      <Card onPress={shareLink} style={styles.share}>
        <SVGBase xml={ImageManager.v2.icon32.Share_32px} />
        <View style={styles.grow}>
          <Text weight="bold">{t('REFERRAL.LINK.TEXT.SHARE.MY.LINK')}</Text>
          <TextStyled numberOfLines={1} color="textTextLink">
            {link}
          </TextStyled>
        </View>
        <SVGBase xml={ImageManager.v2.icon16.Right_16px} />
      </Card>
    </View>
  );
}

/**
 * In the code row, grow gives the text the width that the button leaves, so a long code is cut to
 * one line and the button stays in view. A radius of 32 is more than half of the height of 40,
 * which makes the ends fully round.
 */
const useStyles = themedStyles(({ dividers }) => ({
  qr: { alignSelf: 'center', marginBottom: 24, padding: 16 },
  code: {
    height: 40,
    alignItems: 'center',
    marginTop: 8,
    paddingHorizontal: 16,
    borderRadius: 32,
    borderWidth: 1,
    borderColor: dividers.defaultBoarder,
  },
  grow: { flex: 1 },
  divider: { marginVertical: 32 },
  share: { flexDirection: 'row', alignItems: 'center', gap: 12 },
}));
