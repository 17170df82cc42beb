import { isObject } from '@/config/values/valueTests';
import type { Reply } from './reply';

/** For replies that stand for one record: without it the request counts as failed. */
export function withRecord<Body extends Reply<object>>({ data }: { data: Body }): { data: Body } {
  if (!isObject(data?.result)) throw new Error('The reply holds no record');
  return { data };
}
