import { Title } from '@/common/components/Base/Title';

/** The heading of a group of extras. */
export const GroupListTitle = ({ text }: { text: string }) => <Title type="normal" text={text} />;
