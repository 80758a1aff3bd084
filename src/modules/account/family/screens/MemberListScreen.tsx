/*
 * Lists the held family as cards and leads on to a member's page or to the form for a new one. It
 * reads the family from ProfileStore and starts no loading itself; as an observer it follows that
 * list when it changes. Pressing a card passes the member on through the store's selection, not
 * through route parameters. The button at the bottom opens the form without touching the
 * selection, which NewMemberScreen clears itself.
 */
import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Card } from '@/common/components/Base/Card';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { t } from '@/core/locale/Translations';
import { useTranslation } from '@/core/locale/useTranslation';
import { AccountPage } from '@/modules/memberAccount/components/AccountPage';
import type { Family } from '../../models/Family';
import { FamilyMember } from '../routes';

export const MemberListScreen = observer(function MemberListScreen({
  navigation,
}: NativeStackScreenProps<ParamListBase>) {
  const { ProfileStore } = useStores();
  const { t } = useTranslation();
  const { typography } = useTheme().color;
  const styles = useStyles();
  // Decides two things below: whether the placeholder row is drawn, and which label the button
  // has. With 0 members it is the one for creating a member, from 1 on the one for adding another.
  const isEmpty = ProfileStore.profileFamily.length === 0;

  const onMemberPress = ({ id }: Family) => {
    // Select first, then navigate: the profile page gets no parameter and shows whoever is
    // selected. An id of null is turned into undefined, which is how the store is told that nobody
    // is selected.
    ProfileStore.selectFamily(id ?? undefined);
    navigation.navigate(FamilyMember.ProfileInformationScreen);
  };
  return (
    <AccountPage>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        <Title type="normal" text={t('account.family.member.list.text')} />
        {isEmpty && (
          <View style={[styles.row, styles.nobody]}>
            <SVGBase xml={ImageManager.v2.icon32.User_32px} color={typography.textDisable} />
            <Text style={[styles.texts, styles.nobodyText]}>{t('account.family.member.no.member')}</Text>
          </View>
        )}
        {ProfileStore.profileFamily.map((member) => (
          <MemberCard key={member.id} member={member} onPress={() => onMemberPress(member)} />
        ))}
      </ScrollView>
      <FixBottomView>
        <Button
          type="solid"
          size="large"
          text={t(isEmpty ? 'account.family.button.crate.member' : 'account.family.button.add.member')}
          onPress={() => navigation.navigate(FamilyMember.NewMemberScreen)}
        />
      </FixBottomView>
    </AccountPage>
  );
});

/** Empty for a number that cannot be read. */
const getMemberInfo = ({ contact: { phone } }: Family): string =>
  phone.cnumber ? TextFormatUtil.phoneFormatNational(phone.cnumber) : t('account.family.member.no.phone.number');

function MemberCard({ member, onPress }: { member: Family; onPress: () => void }) {
  const { icon } = useTheme().color;
  const styles = useStyles();
  const { firstname, midname, lastname } = member;
  // A member without a number gets the translated text that says so, hence the line is missing
  // only where the formatted number comes out empty. The `!!` below then yields false, which React
  // draws as nothing, instead of an empty string outside a Text.
  const phone = getMemberInfo(member);
  return (
    <Card onPress={onPress} style={styles.row}>
      <SVGBase xml={ImageManager.v2.icon32.User_32px} color={icon.fillPrimary} />
      <View style={styles.texts}>
        <Text weight="semibold">{`${firstname} ${midname} ${lastname}`}</Text>
        {!!phone && <Text style={styles.phone}>{phone}</Text>}
      </View>
      <SVGBase xml={ImageManager.v2.icon16.Right_16px} color={icon.black} />
    </Card>
  );
}

/**
 * The placeholder lays nobody over row and nobodyText over texts, so it shares the layout of the
 * cards and a change to row or texts moves both.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  list: { gap: 12, padding: MAIN_PADDINGHORIZONTAL },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  phone: { color: typography.textBody },
  nobody: { padding: 16, borderRadius: 12, backgroundColor: background.disabled },
  nobodyText: { color: typography.textDisable },
}));
