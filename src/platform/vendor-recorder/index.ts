/** A call that the browser build made to an outside service which is switched off there. */
export interface VendorCall {
  service: string;
  call: string;
  args: unknown[];
}

declare global {
  /** The latest calls, oldest first, for journeys and for looking around in the browser. */
  var __vendorCalls: VendorCall[] | undefined;
}

const MOST_CALLS_KEPT = 1000;

export const vendorCalls: VendorCall[] = [];
globalThis.__vendorCalls = vendorCalls;

export function recordVendorCall(service: string, call: string, ...args: unknown[]) {
  vendorCalls.push({ service, call, args });
  if (vendorCalls.length > MOST_CALLS_KEPT) vendorCalls.shift();
}
