import type {Example} from '@/routing/params';

export const examples: readonly Example[] = [{open: 'Location', with: {type: 'Home1'}, tenants: [1, 3]}];
