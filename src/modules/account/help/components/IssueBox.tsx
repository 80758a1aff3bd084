/*
 * Lists the reports as cards that open on a press, each with its date below. The order is that of
 * the entries given, as nothing is sorted here, and their ids serve as keys and so must differ.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { PlainCard } from '@/common/components/Base/Card';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { LinkRow } from '../../components/LinkRow';
import type { IssueBoxEntry } from '../models/reports';

type Props = { entries: readonly IssueBoxEntry[]; onOpen: (entry: IssueBoxEntry) => void };

/** The member's reports, oldest first. */
export function IssueBox({ entries, onOpen }: Props) {
  const styles = useStyles();
  // Built once for each render and used in all rows. The dot therefore marks every report alike
  // and says nothing about a single one.
  const icon = (
    <View>
      <SVGBase xml={ImageManager.v2.icon32.Review_32px} color={ColorManager.main1} />
      <View style={styles.dot} />
    </View>
  );
  return (
    <ScrollViewWapper contentContainerStyle={styles.list}>
      {entries.map((entry) => (
        <View key={entry.id}>
          <PlainCard>
            <LinkRow
              icon={icon}
              weight="bold"
              title={entry.issue}
              notes={[entry.title]}
              onPress={() => onOpen(entry)}
            />
          </PlainCard>
          <TextStyled size="bage" color="textBody" style={styles.date}>
            {TextFormatUtil.dateTimeFormat3(entry.date)}
          </TextStyled>
        </View>
      ))}
    </ScrollViewWapper>
  );
}

/**
 * The dot lies over the icon's top right corner; its radius of 5 exceeds half of its width of 9,
 * which makes it round. The bottom padding of 48 replaces the general 16 on that side.
 */
const useStyles = themedStyles(({ typography }) => ({
  list: { gap: 12, padding: 16, paddingBottom: 48 },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 9,
    height: 9,
    borderRadius: 5,
    backgroundColor: typography.textError,
  },
  date: { marginTop: 4, textAlign: 'right' },
}));
