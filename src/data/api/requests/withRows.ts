import { isObject } from '@/config/values/valueTests';
import type { Reply } from './reply';

/** For replies that readers walk row by row: without a list the request counts as failed. */
export function withRows<Body extends Reply<object[]>>({ data }: { data: Body }): { data: Body } {
  if (!Array.isArray(data?.result)) throw new Error('The reply holds no list');
  return { data: { ...data, result: data.result.filter(isObject) } };
}
