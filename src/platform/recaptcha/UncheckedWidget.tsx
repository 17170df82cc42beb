import { useImperativeHandle } from 'react';
import { type RecaptchaWidgetProps, UNCHECKED_TOKEN } from './contract';

/** Stands in for the vendor's widget where there is no site key. */
export function UncheckedWidget({ ref, onVerify }: RecaptchaWidgetProps) {
  useImperativeHandle(ref, () => ({
    open: () => queueMicrotask(() => onVerify(UNCHECKED_TOKEN)),
    close() {},
  }));
  return null;
}
