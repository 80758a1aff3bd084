import type { Members } from '../member/members.ts';
import { PointsLedger } from './PointsLedger.ts';

export const loyaltyWorld = (members: Members) => ({
  ledger: new PointsLedger(members),
  /** When a member used a code, by "member:CODE". */
  usedCodes: new Map<string, string>(),
  /** What is paid for, as "member:item". */
  ownedItems: new Set<string>(),
  /** The NFTs that gave points, as "wallet:id". */
  redeemedNfts: new Set<string>(),
});
