/** The five tabs of the "Home" route, in their order. */
export const BottomTab = {
  HomeTab: 'HomeTab',
  MyBookingTab: 'MyBookingTab',
  DealTab: 'DealTab',
  KudoraTab: 'KudoraTab',
  AccountTab: 'AccountTab',
} as const;
