/*
 * Lists the two screens for reporting a problem, the form and its chat, for ScreenStack to show.
 * The chat's header carries the kind of issue selected.
 */
import { rootStore } from '@/core/rootStore';
import { ScreenStack, type Screens } from '../components/ScreenStack';
import { titledWithPicture } from '../components/titledWithPicture';
import { subtitled } from './components/subtitled';
import { Report } from './routes';
import { ChatReportScreen } from './screens/ChatReportScreen';
import { ReportScreen } from './screens/ReportScreen';

/**
 * A function, so the selection is not read at module load.
 */
const kind = () => rootStore().AccountProfileStore.ReportUIStore.issueSelected.issue;

const screens: Screens = [
  [Report.Report, () => ReportScreen, titledWithPicture('report.problem.header', 'notice_illus')],
  [Report.ChatReport, () => ChatReportScreen, subtitled('report.problem.header', kind)],
];

export const ReportStack = () => <ScreenStack screens={screens} />;
