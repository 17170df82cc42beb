import { isEmpty, isObject } from '@/config/values/valueTests';
import type { Reply } from './reply';

/** For replies that stand for one record: without it, or with an empty one, the request failed. */
export function withRecord<Body extends Reply<object>>({ data }: { data: Body }): { data: Body } {
  const record: unknown = data?.result;
  if (!isObject(record) || Array.isArray(record) || isEmpty(record)) {
    throw new Error('The reply holds no record');
  }
  return { data };
}
