/*
 * Loads policies and consents when it opens and lists them as rows: one for each policy and, if
 * there are consents, one for their settings on top. The loaders fill the store, its lists then go
 * into local state, and the rows are derived from that state at each render. Pressing a row opens
 * its screen in the consent stack.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { PlainCard } from '@/common/components/Base/Card';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { Consent } from '@/core/navigation/Consent';

interface Row {
  /**
   * Also the React key of its row, so titles must differ from one another.
   */
  readonly title: string;
  /** What opens above the settings: a screen of the consent stack. */
  readonly target: { readonly screen: string; readonly params?: object };
}

/** The way from the account's settings to the consents and policies. */
export function TermPoliciesSettingScreen({ navigation }: { navigation: NavigationProp<ParamListBase> }) {
  const { ConsentUIStore: store } = useStores();
  const { t } = useTranslation();
  const styles = useStyles();
  // Undefined until both loads are done. That state and two empty lists look the same: no card is
  // drawn.
  const [lists, setLists] = useState<Pick<typeof store, 'consent' | 'policy'>>();

  useEffect(() => {
    let isOpen = true;
    // The lists are read from the store, not from the promises, and only once both loads have
    // finished, so the rows appear together and the first one is not pushed in late above the
    // others.
    Promise.all([store.getPolicy(), store.getConsent()]).then(() => {
      // The component is no MobX observer, so this state change, not the store's, redraws it.
      // After the screen has closed, `isOpen` is false and a late answer is dropped.
      if (isOpen) setLists({ consent: store.consent, policy: store.policy });
    });
    return () => {
      isOpen = false;
    };
  }, [store]);

  // The name is only shown; `type` is what tells the detail screen which policy was pressed.
  const rows: Row[] = (lists?.policy ?? []).map(({ name, type }) => ({
    title: name,
    target: { screen: Consent.TermAndPolicyDetail, params: { type } },
  }));
  // With two policies and at least one consent there are three rows, this one first. Lists that
  // are empty or not loaded yet add nothing.
  if (lists?.consent.length)
    rows.unshift({ title: t('consent.button.consent.setting'), target: { screen: Consent.ConsentSeting } });

  // `navigate` gets the nested form: `ConsentMain` is the navigator, and `target` names the screen
  // inside it with its params. The card waits for a row, since its padding alone would show as an
  // empty box.
  return (
    <SafeAreaWrapper noneFocus={['top', 'bottom']} style={styles.screen}>
      <ContainerShadow>
        <ScrollViewWapper useInsetBottom contentContainerStyle={styles.content}>
          {rows.length > 0 && (
            <PlainCard style={styles.card}>
              {rows.map(({ title, target }) => (
                <Touchable
                  key={title}
                  onPress={() => navigation.navigate(Consent.ConsentMain, target)}
                  style={styles.row}
                >
                  <Text weight="semibold" style={styles.title}>
                    {title}
                  </Text>
                  <SVGBase xml={ImageManager.v2.icon16.Right_16px} color={ColorManager.black} />
                </Touchable>
              ))}
            </PlainCard>
          )}
        </ScrollViewWapper>
      </ContainerShadow>
    </SafeAreaWrapper>
  );
}

/**
 * `flex: 1` gives the title the free width, which moves the arrow to the right edge and lets a
 * long title wrap; `minHeight` then lets the row grow with it.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  content: { padding: MAIN_PADDINGHORIZONTAL, paddingTop: 4 },
  card: { paddingVertical: 4 },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: FontManager.textSmall, color: typography.textPrimary },
}));
