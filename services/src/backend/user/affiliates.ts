import type { RouteContext } from '../route.ts';

/** Who has brought the learner here: the id that belongs to a referral code, or "invalid". */
export function checkReferralCode({ body, records }: RouteContext<'referralCode'>): object {
  const code = body.code.trim().toUpperCase();
  if (!/^[\w-]+$/.test(code)) return { status: 'invalid' };
  const affiliate = records.get<{ id: string }>(`affiliates/${code}`);
  return { status: affiliate?.id ?? 'invalid' };
}
