import { post } from '../../api/memberRequest';

export const SignoutAPIRequest = post('/auth/signout');
export const DeleteAccountAPIRequest = post('/account/delete');
