/*
 * Fills a wallet whose clasp is a separate shape, set into a wider notch so that a gap of 1.5
 * units stays around it.
 */
import type { IconProps } from './drawing/iconProps';
import { SolidIcon } from './drawing/SolidIcon';

export const WalletFillIcon = (props: IconProps) => (
  <SolidIcon
    shape="M14.2 2.85a2.25 2.25 0 0 1 2.97 2.13v.77H18.5a2.75 2.75 0 0 1 2.75 2.75V10H16.5a3.25 3.25 0 0 0 0 6.5h4.75V18a2.75 2.75 0 0 1-2.75 2.75h-13A2.75 2.75 0 0 1 2.75 18V8.5a2.75 2.75 0 0 1 2.1-2.67ZM16.5 11.5h4.75V15H16.5a1.75 1.75 0 0 1 0-3.5Z"
    {...props}
  />
);
