const RETURN_ADDRESS = /^https?:\/\/.*\/app\/account\/identityVerification$/s;

/** The page of the exchange to which the vendor leads at the end, on whatever host. */
export const isReturnAddress = (address: string) => RETURN_ADDRESS.test(address);

/** A message of a page names the address, so nothing but a web page is opened. */
export function vendorPageOf(url: unknown, { allowsHttp }: { allowsHttp: boolean }) {
  if (typeof url !== 'string' || !URL.canParse(url)) return undefined;
  const { href, protocol } = new URL(url);
  return protocol === 'https:' || (allowsHttp && protocol === 'http:') ? href : undefined;
}
