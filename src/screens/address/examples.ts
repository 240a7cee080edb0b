import type {Example} from '@/navigation/params';

export const examples: readonly Example[] = [{open: 'Location', with: {type: 'Home1'}, tenants: [1, 3]}];
