/*
 * Answers from the profile how a member can sign in and which contacts are the main ones; without
 * a profile the answers are false or undefined.
 */
import type { ContactPhone } from './ContactPhone';
import type { Email } from './Email';
import type { ProfileResult } from './ProfileResult';

/** Whether the account has a password of its own. */
export const hasPassword = (profile?: ProfileResult): boolean => Boolean(profile?.registerSource.includes('local'));

/**
 * Undefined too when no address is marked as primary.
 */
export const defaultEmail = (profile?: ProfileResult): Email | undefined =>
  profile?.personal.profileEmails.find(({ isPrimary }) => isPrimary);

export const defaultMobile = (profile?: ProfileResult): ContactPhone | undefined =>
  profile?.personal.profileMobiles.find(({ isPrimary }) => isPrimary);
