/*
 * Shows one record, a consent or a policy, as a scrolling HTML text under a header with its name.
 * The header belongs to the navigator, so the name is passed up through the navigation options,
 * while the text is drawn here. The closing button stays below the scrolling part and is in reach
 * however long the text is.
 */
import { useLayoutEffect } from 'react';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { HeaderTitle } from '@/common/components/Base/navbar';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LateHtmlText } from '@/common/components/UI/html/LateHtmlText';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import type { ConsentScreenProps } from '../routes';

type Props = {
  navigation: ConsentScreenProps<'ConsentDetail' | 'TermAndPolicyDetail'>['navigation'];
  /** What to read; without it the screen is blank. */
  record?: { readonly name: string; readonly detail: string };
};

/** The whole text of a consent or policy. The button only closes it. */
export function ConsentText({ navigation, record }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // A missing record gives an empty title, so the header can be set before there is anything to
  // read.
  const name = record?.name ?? '';
  // A layout effect runs before the screen is painted, so the header does not first appear without
  // its name. It depends on the name and not on the record: a new object with the same name sets
  // nothing again.
  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: () => <HeaderTitle title={name} /> });
  }, [navigation, name]);

  return (
    <SafeAreaWrapper noneFocus={['top', 'bottom']} style={styles.screen}>
      <ScrollViewWapper contentContainerStyle={styles.content}>
        {record && <LateHtmlText html={record.detail} />}
      </ScrollViewWapper>
      <FixBottomView>
        <Button
          type="solid"
          size="large"
          text={t('consent.setting.button.agree')}
          onPress={() => navigation.goBack()}
        />
      </FixBottomView>
    </SafeAreaWrapper>
  );
}

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  content: { padding: MAIN_PADDINGHORIZONTAL },
}));
