import { ProfileManager } from '../managers/ProfileManager';
import type { Address } from '../models/Address';
import { copyRecord } from '../models/copyRecord';
import type { Id } from '../models/readId';

type Save = (address: Address) => Promise<boolean>;
type Form = 'thai' | 'etc';

/** The calls for one of the addresses of a person. The service writes Thai addresses in a form of their own. */
interface AddressCalls {
  readonly get: () => Promise<Address | undefined>;
  readonly create: Readonly<Record<Form, Save>>;
  readonly update: Readonly<Record<Form, Save>>;
  readonly remove: (id: Id) => Promise<boolean>;
}

export const currentAddress: AddressCalls = {
  get: ProfileManager.getCurrentAddress,
  create: { thai: ProfileManager.createCurrentAddress, etc: ProfileManager.createCurrentEtcAddress },
  update: { thai: ProfileManager.updateCurrentAddress, etc: ProfileManager.updateCurrentEtcAddress },
  remove: ProfileManager.deleteCurrentEtcAddress,
};
export const taxInvoiceAddress: AddressCalls = {
  get: ProfileManager.getTaxInvoiceAddress,
  create: { thai: ProfileManager.createTaxInvoiceAddress, etc: ProfileManager.createTaxInvoiceEtcAddress },
  update: { thai: ProfileManager.updateTaxInvoiceAddress, etc: ProfileManager.updateTaxInvoiceEtcAddress },
  remove: ProfileManager.deleteTaxInvoiceEtcAddress,
};
export const currentFamilyAddress = (familyId: Id): AddressCalls => ({
  get: () => ProfileManager.getCurrentFamilyAddress(familyId),
  create: {
    thai: (address) => ProfileManager.createCurrentFamilyAddress(address, familyId),
    etc: (address) => ProfileManager.createCurrentFamilyEtcAddress(address, familyId),
  },
  update: {
    thai: (address) => ProfileManager.updateCurrentFamilyAddress(address, familyId),
    etc: (address) => ProfileManager.updateCurrentFamilyEtcAddress(address, familyId),
  },
  remove: ProfileManager.deleteCurrentEtcFamilyAddress,
});
export const familyTaxInvoiceAddress = (familyId: Id): AddressCalls => ({
  get: () => ProfileManager.getFamilyTaxInvoiceAddress(familyId),
  create: {
    thai: (address) => ProfileManager.createFamilyTaxInvoiceAddress(address, familyId),
    etc: (address) => ProfileManager.createFamilyTaxInvoiceEtcAddress(address, familyId),
  },
  update: {
    thai: (address) => ProfileManager.updateFamilyTaxInvoiceAddress(address, familyId),
    etc: (address) => ProfileManager.updateFamilyTaxInvoiceEtcAddress(address, familyId),
  },
  remove: ProfileManager.deleteCurrentEtcFamilyTaxInvoiceAddress,
});

/** Creates or changes the address. One that moves into or out of Thailand takes the place of the stored one. */
export async function saveAddress(address: Address, { get, create, update, remove }: AddressCalls): Promise<boolean> {
  const form = address.country.id === 'TH' ? 'thai' : 'etc';
  /** Where there is none, the service may give an empty one. */
  const stored = async () => {
    const found = await get();
    return found?.id ? found : undefined;
  };
  const held = await stored();
  if (!held) return create[form](address);
  const formOf = ({ type }: Address): Form => (type === 'THAI' ? 'thai' : 'etc');
  const heldForm = formOf(held);
  if (form === heldForm) return update[form](Object.assign(copyRecord(address), { id: held.id }));
  /** Where an answer was lost, only the address itself tells what was done. */
  const holds = async (wanted: Form) => {
    const now = await stored();
    return !!now && formOf(now) === wanted;
  };
  if (!(await remove(held.id ?? '')) && (await holds(heldForm))) return false;
  if ((await create[form](address)) || (await holds(form))) return true;
  await create[heldForm](held); // better the old address than none
  return false;
}
