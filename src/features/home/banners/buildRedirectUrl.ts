import { absolute_base } from '@/config/web-app/links';
import type { Banner } from '@/data/api/content/useBannersQuery';

/**
 * Where a banner leads, with the user's referral code in its place. Absent when an address that should
 * lie on the web application's own site names another one.
 */
export function buildRedirectUrl(
  { redirect_url: address, meta_data: { is_redirect_relative, rl_query_parameter } }: Banner,
  referralCode: string,
): string | undefined {
  const target = is_redirect_relative ? ownAddress(address) : address;
  if (!referralCode || !rl_query_parameter?.includes('code')) return target;
  return target?.replace('code=', () => `code=${encodeURIComponent(referralCode)}`);
}

function ownAddress(path: string) {
  if (!URL.canParse(path, absolute_base)) return undefined;
  const url = new URL(path, absolute_base);
  return url.origin === new URL(absolute_base).origin ? url.href : undefined;
}
