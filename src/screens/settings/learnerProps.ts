import type { AuthUser, UserAccount } from '@/core/records/account';

/** What every section works on: who is signed in, and their record. */
export type LearnerProps = { user: AuthUser; account: UserAccount };
