import { tFunc } from '@/config/texts/i18n';

type Values = Readonly<Record<string, unknown>>;

/** Notices about orders, by the last part of their key. */
export const orderTitle = (key: string, values?: Values) =>
  tFunc(`notifications:title.orders.${key}`, values);
export const orderBody = (key: string, values?: Values) =>
  tFunc(`notifications:body.orders.${key}`, values);
