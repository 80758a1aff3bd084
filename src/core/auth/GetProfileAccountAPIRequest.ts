import { post } from '../network/memberRequest';

/** The member's own account: only a token that is no longer good is refused here. */
export const GetProfileAccountAPIRequest = post('/personal/profile/account/get');
