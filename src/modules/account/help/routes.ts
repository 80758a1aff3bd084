/**
 * Route names for moving between the help and report screens.
 */
export const HelpCenter = {
  HelpCenter: 'HelpCenterScreen',
  HelpTopic: 'HelpTopicScreen',
  HelpDetail: 'HelpDetailScreen',
} as const;

export const Report = { Report: 'ReportScreen', ChatReport: 'ChatReportScreen' } as const;
