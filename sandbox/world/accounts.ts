export type User = {id: number; tenantCode: string; name: string; email: string; [field: string]: unknown};

export type Accounts = {users: User[]};

export const createAccounts = (): Accounts => ({users: []});
