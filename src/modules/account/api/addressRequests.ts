/*
 * Pairs each address call with the function that builds its body. The field lists come from the
 * shared Thai and foreign address bodies, and small wrappers add what a call needs beyond them:
 * the address id for a change, the IDnumber for a tax invoice. Reads send no fields of their own,
 * and deletions send the id alone.
 */
import { memberRequest, post } from '@/core/network/memberRequest';
import type { Address } from '../models/Address';
import type { Id } from '../models/readId';
import { etcAddressBody, thaiAddressBody } from './bodies';
import { profilePaths } from './profilePaths';

// The member's own addresses. Each write has two forms: one for Thailand ("thai"), one for the rest of the world ("etc").

const changed = (write: (address: Address) => object) => (address: Address) => ({
  address_id: String(address.id),
  ...write(address),
});
/**
 * Takes the body writer as an argument so that one wrapper serves both forms of address. IDnumber
 * goes only with tax invoice addresses, not with current ones.
 */
const invoice = (write: (address: Address) => object) => (address: Address) => ({
  ...write(address),
  IDnumber: address.IDnumber,
});
const deleted = (address_id: Id) => ({ address_id: String(address_id) });

/** Both addresses at once. */
export const GetAddressProfileAPIRequest = memberRequest('GET', profilePaths.profileAddress);

/**
 * The same path as `profilePaths.profileAddress`, which is read whole with GET; the calls below
 * add the kind of action to it.
 */
const current = '/personal/profile/address';
export const GetCurrentAddressAPIRequest = post(`${current}/get`);
export const CreateCurrentAddressAPIRequest = post(`${current}/thai/add`, thaiAddressBody);
export const CreateCurrentAddressEtcAPIRequest = post(`${current}/etc/add`, etcAddressBody);
export const UpdateCurrentAddressAPIRequest = post(`${current}/thai/save`, changed(thaiAddressBody));
export const UpdateCurrentAddressEtcAPIRequest = post(`${current}/etc/save`, changed(etcAddressBody));
export const DeleteCurrentAddressAPIRequest = post(`${current}/delete`, deleted);

const taxInvoice = '/personal/profile/taxinvoiceaddress';
export const GetTaxInvoiceAddressRequest = post(`${taxInvoice}/get`);
export const CreateTaxInvoiceAddressAPIRequest = post(`${taxInvoice}/thai/add`, invoice(thaiAddressBody));
export const CreateTaxInvoiceAddressEtcAPIRequest = post(`${taxInvoice}/etc/add`, invoice(etcAddressBody));
/**
 * The wrappers nest: `invoice` adds IDnumber to the Thai fields, then `changed` puts address_id
 * with them. Adding an address leaves `changed` out, as there is no id yet.
 */
export const UpdateTaxInvoiceAddressAPIRequest = post(`${taxInvoice}/thai/save`, changed(invoice(thaiAddressBody)));
export const UpdateTaxInvoiceAddressEtcAPIRequest = post(`${taxInvoice}/etc/save`, changed(invoice(etcAddressBody)));
/**
 * One deletion serves both forms, since the id is all it sends.
 */
export const DeleteTaxInvoiceAddressAPIRequest = post(`${taxInvoice}/delete`, deleted);
