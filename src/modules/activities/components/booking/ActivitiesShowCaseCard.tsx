/*
 * Draws one booked item as a card: names at the top, then the picture beside the date, time,
 * visitors and cancellation terms, and at the foot a link that hands the item to onReadonly. The
 * date and the visitors are worked out from the item on every render, and disableAll switches the
 * text styles and accent colours to grey. Thumbnail is a component of its own because it has to
 * remember whether its picture failed to load. Both components take their styles from the same
 * themed hook.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { DateManager } from '@/core/locale/DateManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { readDate } from '@/core/locale/readDate';
import { useTranslation } from '@/core/locale/useTranslation';
import { CardFoot } from '@/modules/checkout/components/CardFoot';
import { RemotePicture } from '@/platform/views/RemotePicture';
import { localeSelectPackage } from '../../locale/booking';
import { onReadonly } from '../../managers/onReadonly';
import { type ShownItem, visitorGroups } from '../../models/booking/BookedItem';
import { name_match_type, visitor_name_label } from '../../models/booking/visitorLabels';
import { CancellationChip } from '../factChips';

type Props = {
  item: ShownItem;
  /** The text of the link to the activity's description. */
  footerText: string;
  /** Greys the card. The link still works. */
  disableAll?: boolean;
  /** Stands under the names. */
  retrieveExtendedComponent?: ReactNode;
};

/**
 * Years from the Gregorian calendar are raised by this for the Thai locale, so 2025 is shown as
 * 2568.
 */
const BUDDHIST_ERA = 543;

/** A package that is booked or about to be: when, for whom, and on which terms. */
export function ActivitiesShowCaseCard({ item, footerText, disableAll, retrieveExtendedComponent }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon, background } = useTheme().color;
  const { locale } = LocaleManager;
  const { icon16, icon32 } = ImageManager.v2;
  // When the date can't be read or is invalid, the date is left out, but the time beside it is
  // still shown.
  const date = readDate(item.serviceDate);
  // False or undefined when the card is active, which React Native ignores in a style array. It
  // stands last in those arrays so that its colour wins over the accent colours of the day and the
  // time.
  const grey = disableAll && styles.grey;
  // Colours the bar beside the title and the visitors' icons. The link at the foot chooses its own
  // colour, since its active one is different.
  const tint = disableAll ? icon.disable : icon.fillPrimary;
  // Visitors are drawn by group, not by person: a group with a count of 2 is one line that starts
  // with 2, and the count also goes to visitor_name_label to choose the wording. An empty showTime
  // falls back to the text for a whole day. The thumbnail's key is its address, so a new picture
  // mounts a new Thumbnail and an earlier failure is forgotten. The link's accessibility label
  // adds the activity's name, so that the links of several cards can be told apart by ear.
  return (
    <Card style={[styles.card, disableAll && styles.greyCard]}>
      <View style={styles.body}>
        <View style={styles.header}>
          <View style={[styles.bar, { backgroundColor: tint }]} />
          <View style={styles.grow}>
            <Text weight="semibold" style={[styles.title, grey]}>
              {item.activityName}
            </Text>
            {!!item.packageName && <Text style={[styles.text, grey]}>{item.packageName}</Text>}
          </View>
        </View>
        {retrieveExtendedComponent}
        <View style={styles.columns}>
          <Thumbnail key={item.thumbnail} uri={item.thumbnail} />
          <View style={styles.facts}>
            <View style={styles.when}>
              {date && DateManager.isValid(date) && (
                <Text style={[styles.text, styles.date, grey]}>
                  <Text weight="semibold" style={[styles.day, grey]}>
                    {date.getDate()}
                  </Text>
                  {` ${DateManager.monthFormat(date, locale)} ${date.getFullYear() + (locale === 'th' ? BUDDHIST_ERA : 0)}`}
                </Text>
              )}
              <Text style={[styles.time, grey]}>({item.showTime || t(localeSelectPackage.departTimeWholeDay)})</Text>
            </View>
            {visitorGroups(item).map(({ key, row, count }) => (
              <View key={key} style={styles.person}>
                <SVGBase
                  xml={name_match_type(row.paxType) === 'child' ? icon32.Child_32px : icon16.Adult_16px}
                  width={18}
                  height={18}
                  color={tint}
                />
                <Text numberOfLines={2} style={[styles.text, styles.grow, grey]}>
                  {count} {visitor_name_label(row, count)}
                </Text>
              </View>
            ))}
            <CancellationChip type={item.cancellationType} isGrey={disableAll} style={styles.terms} />
          </View>
        </View>
      </View>
      <View style={styles.foot}>
        <CardFoot
          text={footerText}
          accessibilityLabel={`${footerText}, ${item.activityName}`}
          color={disableAll ? icon.disable : background.toggleSelected}
          onPress={() => onReadonly(item)}
        />
      </View>
    </Card>
  );
}

function Thumbnail({ uri }: { uri: string }) {
  const styles = useStyles();
  // Once set, this stays true for the life of the component, so the picture is not tried again
  // until the key given by the card changes.
  const [hasFailed, setHasFailed] = useState(false);
  // An empty address goes straight to the fallback icon, without a request that would have to fail
  // first.
  return (
    <View style={styles.thumbnail}>
      {uri && !hasFailed ? (
        <RemotePicture uri={uri} onError={() => setHasFailed(true)} style={styles.picture} />
      ) : (
        <SVGBase xml={ImageManager.v2.icon64.Activities_64px_Unavailable} width={56} height={56} />
      )}
    </View>
  );
}

/**
 * The time is a Text with a background, and some platforms clip that to the rounded corners only
 * with overflow hidden. The thumbnail takes 30% of the row and its aspectRatio makes it square, so
 * the picture inside can fill it by percentages.
 */
const useStyles = themedStyles(({ background, dividers, typography }) => ({
  card: { padding: 0, borderWidth: 1, borderColor: dividers.complete },
  greyCard: { borderColor: dividers.disableInputBoarder },
  grey: { color: typography.textDisable },
  body: { gap: 12, padding: 12 },
  header: { flexDirection: 'row', gap: 8 },
  bar: { width: 4, height: FontManager.small, marginTop: 4, borderRadius: 2 },
  grow: { flex: 1 },
  title: { marginVertical: 0, fontSize: FontManager.small },
  text: { marginVertical: 0, fontSize: FontManager.extraSmall },
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  thumbnail: {
    width: '30%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: background.whiteOverlay,
  },
  picture: { width: '100%', height: '100%' },
  facts: { flex: 1, gap: 4 },
  when: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  date: { lineHeight: 28 },
  day: { fontSize: FontManager.body, color: typography.textTextLink },
  time: {
    marginVertical: 0,
    paddingHorizontal: 8,
    overflow: 'hidden',
    borderRadius: 10,
    fontSize: FontManager.bage,
    color: typography.textTextLink,
    backgroundColor: background.whiteOverlay,
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  terms: { alignSelf: 'flex-start' },
  foot: { overflow: 'hidden', borderBottomLeftRadius: 11, borderBottomRightRadius: 11 },
}));
