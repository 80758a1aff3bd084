import type { ComponentProps } from 'react';
import { later, once, type Waiting } from '@/common/functions/later';
import { Text } from '../../Base/Text';
import type { HtmlText } from './HtmlText';

type Props = ComponentProps<typeof HtmlText>;

/** The words alone, where a browser cannot fetch what formats them. */
const Words = ({ html, again }: Props & Waiting) => (again ? <Text>{html.replace(/<[^>]*>/g, '')}</Text> : null);

/** `HtmlText` for the screens that a start may show: its parser is large, and few starts need it. */
export const LateHtmlText = later<Props>(
  once(async () => (await import('./HtmlText')).HtmlText),
  Words,
);
