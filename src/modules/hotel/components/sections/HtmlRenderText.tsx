import { FontManager } from '@/common/components/Base/theme/FontManager';
import { LateHtmlText } from '@/common/components/UI/html/LateHtmlText';

const SMALL = { fontSize: FontManager.extraBage, lineHeight: FontManager.extraBage * 1.5 };

/** A hotel's own formatted words, as one paragraph. */
export const HtmlRenderText = ({ html }: { html: string }) => (
  <LateHtmlText html={`<p>${html}</p>`} baseStyle={SMALL} />
);
