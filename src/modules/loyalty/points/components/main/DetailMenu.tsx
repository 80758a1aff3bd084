/*
 * Draws a row of tiles that lead to the detail screens. The fixed entries are joined with the menu
 * config, which decides whether each is shown and whether it can be pressed. A press only reports
 * the screen through `onOpen`, so the navigation is left to the parent.
 */
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { KudoraDetail } from '../../../routes';

/**
 * Called on each render, so the config is read afresh. Its fields are spread last: one named
 * `screen`, `label` or `picture` would replace the value written here. The tiles keep the order of
 * this array.
 */
function visibleEntries() {
  const { icon32, commons } = ImageManager.v2;
  return [
    {
      screen: KudoraDetail.MyQR,
      label: 'kudora.myqr.title.list',
      picture: icon32.wifi_illus,
      menu: 'kudora.menu.myqr',
    },
    {
      screen: KudoraDetail.Transfer,
      label: 'kudora.transfer.title.short',
      picture: commons.Transfer_Illus,
      menu: 'kudora.menu.transfer',
    },
    {
      screen: KudoraDetail.TopUp,
      label: 'kudora.topup.title.short',
      picture: commons.Top_Up_Illus,
      menu: 'kudora.menu.topup',
    },
    {
      screen: KudoraDetail.MyRedeem,
      label: 'kudora.myredeem.title',
      picture: icon32.My_Redeem_Illus_32px,
      menu: 'kudora.menu.myredeem',
    },
  ]
    .map((entry) => ({ ...entry, ...AppMenuConfigManager.get(entry.menu) }))
    .filter(({ visible }) => visible);
}

export function DetailMenu({ onOpen }: { onOpen: (screen: string) => void }) {
  const { t } = useTranslation();
  const entries = visibleEntries();
  // An empty row would still leave its bottom margin of 20 on the page.
  if (entries.length === 0) return null;
  // A disabled entry keeps its place, greyed and deaf to presses. The screen is the key, so no two
  // entries may share one.
  return (
    <Row style={styles.row}>
      {entries.map(({ screen, label, picture, disable }) => (
        <Touchable key={screen} disabled={disable} onPress={() => onOpen(screen)} style={styles.entry}>
          <Card style={styles.tile}>
            <SVGBase xml={picture} width={32} height={32} />
          </Card>
          <TextStyled centered weight="semibold" size="bage" color={disable ? 'textDisable' : 'textPrimary'}>
            {t(label)}
          </TextStyled>
        </Touchable>
      ))}
    </Row>
  );
}

/**
 * Four entries of 25% fill the row. With two, `space-evenly` splits the free half into three gaps
 * of about 16.7% each.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'space-evenly', marginBottom: 20 },
  entry: { width: '25%', alignItems: 'center', gap: 8 },
  tile: { alignItems: 'center', justifyContent: 'center', width: 56, height: 56, padding: 0 },
});
