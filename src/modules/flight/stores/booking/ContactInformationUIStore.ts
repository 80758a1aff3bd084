/*
 * Holds a reference to the contact form's store, without state of its own.
 */
import type { ContactInformationStore } from './ContactInformationStore';

export class ContactInformationUIStore {
  constructor(readonly store: ContactInformationStore) {}
}
