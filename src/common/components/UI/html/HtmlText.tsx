import RenderHTML, { type MixedStyleDeclaration } from '@native-html/render';
import { memo, useMemo } from 'react';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager, fontStyles } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { LinkingManager } from '@/core/navigation/LinkingManager';
import { RootStack } from '@/core/navigation/RootStack';
import { links } from '@/platform/links/links';

type Props = {
  /** Markup of a service. It becomes views of the app: scripts, frames and forms in it are left out. */
  html: string;
  /** Laid over the look of the text. */
  baseStyle?: MixedStyleDeclaration;
};

/** Before the app's main screens are there (at the consent gate), no screen could show what a link names. */
const hasMainScreens = () =>
  DeeplinkManager.navigation.getState()?.routes.some(({ name }) => name === RootStack.HomeNav);

function follow(address: string): void {
  if (/^(mailto|tel|sms):/i.test(address)) void links.open(address);
  else if (hasMainScreens()) void DeeplinkManager.parse(address);
  else if (/^https?:/i.test(address)) LinkingManager.openUrl(address);
}

const RENDERERS = { a: { onPress: (_press: unknown, address: string) => follow(address) } };
const TEXTS = { allowFontScaling: false };
const FACES = Object.values(fontStyles).map(({ fontFamily }) => fontFamily);

/** Formatted text of the content service, in the app's own type. */
export const HtmlText = memo(function HtmlText({ html, baseStyle }: Props) {
  const { text, ...tags } = useStyles();
  const source = useMemo(() => ({ html }), [html]);
  const style = useMemo(() => ({ ...text, ...baseStyle }), [text, baseStyle]);
  return (
    <RenderHTML
      source={source}
      contentWidth={CM.getScreenWidthWithMainPadding()}
      baseStyle={style}
      tagsStyles={tags}
      systemFonts={FACES}
      defaultTextProps={TEXTS}
      renderersProps={RENDERERS}
    />
  );
});

const bold = fontStyles.bold;
const paragraph = { marginTop: 0, marginBottom: 12 };
const heading = { ...bold, marginTop: 8, marginBottom: 4 };

const useStyles = themedStyles(({ typography }) => ({
  text: {
    ...fontStyles.regular,
    fontSize: FontManager.textSmall,
    lineHeight: FontManager.textSmall * 1.6,
    color: typography.textPrimary,
  },
  a: { color: typography.textButton, textDecorationLine: 'underline' },
  b: bold,
  strong: bold,
  th: bold,
  p: paragraph,
  ul: paragraph,
  ol: paragraph,
  h1: { ...heading, fontSize: FontManager.body, lineHeight: FontManager.body * 1.5 },
  h2: { ...heading, fontSize: FontManager.small },
  h3: { ...heading, fontSize: FontManager.textSmall },
  h4: { ...heading, fontSize: FontManager.textSmall },
}));
