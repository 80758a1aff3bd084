import { UnseenText } from './UnseenText';

/** Names a screen that shows no title: screen readers start there, and a browser calls its tab so. */
export const UnseenTitle = ({ text }: { text: string }) => (
  <UnseenText role="heading" aria-level={1}>
    {text}
  </UnseenText>
);
