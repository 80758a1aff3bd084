import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { TransactionAPIRequest } from '../api/pointRequests';
import { PointTransaction } from '../models/PointTransaction';

/** Fails without an answer. The service tells of the end by a page without rows. */
async function fetchPage(page = 1, size = 10) {
  const reply = await APIManager.fetch(new TransactionAPIRequest(page, size));
  const fields = new Fields(reply.data);
  if (reply.success && !fields.has('data')) throw new Error('The reply holds no transactions');
  const items = reply.success ? fields.list('data.rows').map((row) => new PointTransaction(row)) : [];
  return { items, hasMore: items.length > 0 };
}

export const TrasactionFactory = () => ({ fetch: fetchPage });
