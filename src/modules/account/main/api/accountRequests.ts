/*
 * Builds two request functions once, at module load, each with its path.
 */
import { post } from '@/core/network/memberRequest';

export const SignoutAPIRequest = post('/auth/signout');
export const DeleteAccountAPIRequest = post('/account/delete');
