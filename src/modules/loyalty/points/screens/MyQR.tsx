/*
 * Shows the member's photo, name, id and code pictures in a sheet with round icon buttons at its
 * foot. Name, id and photo come from the asset in KudoraUI, and observer redraws the card when one
 * of them changes. The same id goes into the link that the share button sends, so the card and the
 * link name the same member.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { bar_code, QR } from '@/common/assets/icons/pictures';
import { Button } from '@/common/components/Base/Button';
import { Card } from '@/common/components/Base/Card';
import { Row } from '@/common/components/Base/layout/Row';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useStores } from '@/common/functions/hook/useStores';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { MainStack } from '@/core/navigation/MainStack';
import { share } from '@/platform/links/share';
import type { LoyaltyScreenProps } from '../../routes';
import { SheetScreen } from '../components/pieces/SheetScreen';
import { TierPill } from '../components/pieces/TierPill';

/**
 * Handed over both as title and as subject of the share; the link itself is the text.
 */
const SHARE_TITLE = 'Transfer Kudora';

/** The member's card. Its two codes are pictures only: the transfer link travels by the share button. */
export const MyQR = observer(function MyQR({ navigation }: LoyaltyScreenProps) {
  // Read during the render and not in a handler, so that observer notes these three fields. The
  // share link below is built anew with them.
  const { name, wendoraId, iconProfile } = useStores().KudoraRootStore.KudoraUI.asset;
  const { t } = useTranslation();
  const { icon24 } = ImageManager.v2;
  // The configured prefix must not hold a query of its own, because the question mark is added
  // here. With the prefix "app/transfer" and the id "W1" the link is "app/transfer?wendoraId=W1".
  // A setting that is null or undefined leaves just the part from the question mark on.
  const link = `${ConfigurationManager.get('app.prefix.transfer.url') ?? ''}?wendoraId=${wendoraId}`;
  // A label does three jobs: it is the translation key, the React key and, once translated, the
  // accessibility label. The last one matters because the buttons are given an icon but no text,
  // so it is what a screen reader has to announce. The rest of each entry is spread onto the
  // button as props.
  const actions = [
    { label: 'kudora.button.download', icon: icon24.Download_24px },
    { label: 'kudora.button.scan', icon: icon24.Scan_24px, onPress: () => navigation.navigate(MainStack.Scanner) },
    {
      label: 'kudora.share.text',
      icon: icon24.Share_24px,
      // Runs at the press with the link of the latest render.
      onPress: () => share.text(link, { title: SHARE_TITLE, subject: SHARE_TITLE }),
    },
  ];
  return (
    <SheetScreen
      footer={
        <Row style={styles.actions}>
          {actions.map(({ label, ...action }) => (
            <Button
              key={label}
              {...action}
              type="outline"
              size="large"
              iconsize={24}
              accessibilityLabel={t(label)}
              style={styles.round}
            />
          ))}
        </Row>
      }
    >
      {/* Scrolls only where a phone is too short for it. */}
      <ScrollView tabIndex={0} bounces={false} contentContainerStyle={styles.page}>
        <CachedImage source={{ uri: iconProfile }} resizeMode="cover" style={styles.photo} />
        <View>
          <TextStyled centered weight="bold" size="small">
            {name}
          </TextStyled>
          <TextStyled centered weight="bold" color="textButton">
            {wendoraId}
          </TextStyled>
        </View>
        <TierPill />
        <Card style={styles.code}>
          <SVGBase xml={QR} />
        </Card>
        <TextStyled centered color="textBody">
          {t('kudora.scan.qr.for.transfer')}
        </TextStyled>
        <SVGBase xml={bar_code} />
        <TextStyled centered color="textBody">
          {t('kudora.scan.barcode.for.transfer')}
        </TextStyled>
      </ScrollView>
    </SheetScreen>
  );
});

/**
 * The photo's radius is half its side, 38 of 76, which makes it a circle. The round buttons drop
 * their side padding so that a 24 wide icon has room within the width of 48.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 12, padding: 16, paddingTop: 8 },
  photo: { width: 76, height: 76, borderRadius: 38 },
  code: { marginTop: 8, padding: 16 },
  actions: { justifyContent: 'space-evenly' },
  round: { width: 48, paddingHorizontal: 0 },
});
