/*
 * Turns a fixed table of sample transactions into ledger rows without ids, dated back from the
 * moment of the call. Each call builds new rows, so the history keeps its age whenever the
 * services start.
 */
import type { LedgerRow } from './PointsLedger.ts';

/**
 * The amount is signed: below zero the points leave the member. A row without a text gets no
 * description, and one without a status counts as a success.
 */
type Sample = [daysAgo: number, amount: number, type: LedgerRow['type'], text?: string, status?: LedgerRow['status']];

/**
 * Days must fall from row to row, because the mapping keeps this order and does not sort.
 */
const samples: readonly Sample[] = [
  [190, 180, 'EARN', 'Flight to Chiang Mai | เที่ยวบินไปเชียงใหม่'],
  [187, 240, 'EARN', 'Three nights in Nimman | ที่พักย่านนิมมาน 3 คืน'],
  [171, -300, 'PAYMENT'],
  [163, 90, 'EARN', 'Cooking class in Bangkok | คลาสทำอาหารที่กรุงเทพฯ'],
  [150, 200, 'REDEEM', 'Birthday gift | ของขวัญวันเกิด'],
  [142, -150, 'TRANSFER', 'To Suda Jaidee | โอนให้ สุดา ใจดี'],
  [128, 620, 'EARN', 'Flight to Tokyo | เที่ยวบินไปโตเกียว'],
  [121, 410, 'EARN', 'Five nights in Asakusa | ที่พักย่านอาซากุสะ 5 คืน'],
  [109, -500, 'PAYMENT', 'Hotel in Hua Hin | โรงแรมที่หัวหิน'],
  [104, 500, 'REFUND'],
  [96, -1000, 'PAYMENT', 'Tour of Vietnam | ทัวร์เวียดนาม'],
  [83, 350, 'EARN', 'Tour of Vietnam | ทัวร์เวียดนาม'],
  [75, 100, 'TRANSFER', 'From Mali Srisuk | รับจาก มะลิ ศรีสุข'],
  [66, 60, 'EARN'],
  [58, -100, 'PAYMENT', 'Rental car in Phuket | รถเช่าที่ภูเก็ต'],
  [47, 130, 'EARN', 'Flight to Phuket | เที่ยวบินไปภูเก็ต'],
  [39, 75, 'EARN', 'Island hopping from Krabi | ทริปเที่ยวเกาะจากกระบี่'],
  [30, -400, 'TRANSFER', 'To Boonmee Jaidee | โอนให้ บุญมี ใจดี', 'fail'],
  [22, -300, 'PAYMENT', 'Flight to Singapore | เที่ยวบินไปสิงคโปร์'],
  [15, 210, 'EARN', 'Flight to Singapore | เที่ยวบินไปสิงคโปร์'],
  [9, -200, 'TRANSFER', 'To Mali Srisuk | โอนให้ มะลิ ศรีสุข'],
  [4, 160, 'EARN', 'Two nights in Ayutthaya | ที่พักอยุธยา 2 คืน'],
  [1, 320, 'EARN', 'Flight to Seoul | เที่ยวบินไปโซล', 'pending'],
];

/**
 * Milliseconds in a day. Each row is also moved back by seven minutes times the remainder of its
 * amount by 97, to vary the time of day: 180 leaves 83, so 9 hours 41 minutes. The most is 96
 * times seven minutes, 11 hours 12 minutes, so rows a day or more apart keep their order.
 */
const DAY = 86_400_000;

/** Half a year of the first sample member's points, oldest first. */
export const sampleRows = (): Omit<LedgerRow, 'id'>[] =>
  samples.map(([daysAgo, amount, type, description, status = 'success']) => ({
    amount,
    type,
    description,
    status,
    createdAt: new Date(Date.now() - daysAgo * DAY - (Math.abs(amount) % 97) * 420_000).toISOString(),
  }));
