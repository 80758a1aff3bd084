/*
 * Trims a traveller's names and then sends the traveller, with a frequent-flyer entry if there is
 * one, as a new or changed family member.
 */
import { change } from '@/core/network/memberCalls';
import { CreateFamilyMemberAPIRequest, UpdateFamilyMemberAPIRequest } from '../api/travellerRequests';
import type { Family } from '../models/Family';
import type { PersonalMileage } from '../models/PersonalMileage';
import { trimNames } from '../models/trimNames';

const [create, update] = [change(CreateFamilyMemberAPIRequest), change(UpdateFamilyMemberAPIRequest)];

/** Saves travellers of bookings as family members. Answers whether the service took them. */
export const FamilyManager = {
  async createMember(member: Family, mileage?: PersonalMileage): Promise<boolean> {
    // Works on the caller's own object, and comes first so that the request gets the trimmed
    // names.
    trimNames(member);
    return create(member, mileage);
  },
  async updateMember(member: Family, familyId: string, mileage?: PersonalMileage): Promise<boolean> {
    trimNames(member);
    return update(member, familyId, mileage);
  },
};
