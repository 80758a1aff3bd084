/*
 * Shows the conditions that ConditionManager gives as titled panels in one scrolling page, in the
 * order of its list.
 */
import { StyleSheet, View } from 'react-native';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Panel } from '../components/pieces/Panel';
import { ConditionManager } from '../managers/ConditionManager';

/**
 * Where list() gives null or undefined the page stays blank. React tells the panels apart by
 * original_key, so it must differ between conditions.
 */
export const KudoraPointConditions = () => (
  <ScrollViewWapper useInsetBottom tabIndex={0} showsVerticalScrollIndicator={false}>
    <View style={styles.list}>
      {ConditionManager.list()?.map(({ original_key, title, detail }) => (
        <Panel key={original_key} title={title}>
          <TextStyled color="textBody">{detail}</TextStyled>
        </Panel>
      ))}
    </View>
  </ScrollViewWapper>
);

const styles = StyleSheet.create({ list: { gap: 12, padding: 16 } });
