import {Actions} from '@/actions/actions';

const device = {device_type: 'ios', device_token: 'device', fcm_token: 'device'} as const;

/** Signs in to one of the sandbox's seeded accounts, which all have the same password. */
export const signInAs = (email: string, password = 'secret1') => Actions.login({email, password, ...device});
