/*
 * Lists the help centre's screens from overview to topic to detail and hands them to ScreenStack.
 * The two inner screens share a header with the chosen topic beneath the title.
 */
import { rootStore } from '@/core/rootStore';
import { ScreenStack, type Screens } from '../components/ScreenStack';
import { titledWithPicture } from '../components/titledWithPicture';
import { subtitled } from './components/subtitled';
import { HelpCenter } from './routes';
import { HelpCenterScreen } from './screens/HelpCenterScreen';
import { HelpDetailScreen } from './screens/HelpDetailScreen';
import { HelpTopicScreen } from './screens/HelpTopicScreen';

/**
 * The topic is given as a function, so the store is read when that is called, not while this
 * module loads.
 */
const withTopic = subtitled('help.center.header', () => rootStore().AccountProfileStore.HelpCenterUIStore.topic);

const screens: Screens = [
  [HelpCenter.HelpCenter, () => HelpCenterScreen, titledWithPicture('help.center.header', 'help_illus')],
  [HelpCenter.HelpTopic, () => HelpTopicScreen, withTopic],
  [HelpCenter.HelpDetail, () => HelpDetailScreen, withTopic],
];

export const HelpCenterStack = () => <ScreenStack screens={screens} />;
