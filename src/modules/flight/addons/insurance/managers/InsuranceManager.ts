import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { requiredList } from '@/core/network/required';
import { GetInsuredDetailAPIRequest } from '../api/GetInsuredDetailAPIRequest';
import { GetRelationshipAPIRequest } from '../api/GetRelationshipAPIRequest';
import { Insurance } from '../models/Insurance';
import { Relationship } from '../models/Relationship';

/** What is asked of the insurer. */
class Insurer {
  relationship: readonly Relationship[] = [];
  /** All that were ever listed, by code. */
  private readonly relationshipMap = new Map<string, Relationship>();

  /** Never fails: a record that cannot be read counts as none. */
  async getInsuredDetail(ssrKey: string): Promise<Insurance | null> {
    const reply = await APIManager.fetch(new GetInsuredDetailAPIRequest(ssrKey)).catch(() => null);
    return reply && new Insurance(new Fields(reply.data).value('data'));
  }

  /** Fails as the request does, and changes nothing then. */
  async fetchRelationship(): Promise<readonly Relationship[]> {
    const reply = await APIManager.fetch(new GetRelationshipAPIRequest());
    this.relationship = requiredList(reply, 'data').map((entry) => new Relationship(entry));
    for (const entry of this.relationship) this.relationshipMap.set(entry.code, entry);
    return this.relationship;
  }
  getRelationshipFromCode(code = ''): Relationship | undefined {
    return this.relationshipMap.get(code);
  }
  clearRelationship(): void {
    this.relationship = [];
  }
}

export const InsuranceManager = new Insurer();
