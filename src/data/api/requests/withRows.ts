import { isNil, isObject } from '@/config/values/valueTests';
import type { Reply } from './reply';

type RowTest<Row> = (value: Partial<Row> | null) => boolean;

/** A row that its readers can use has at least these fields. */
export const rowWith =
  (...fields: string[]) =>
  (value: unknown) =>
    isObject(value) && fields.every((field) => !isNil((value as Record<string, unknown>)[field]));

/**
 * For every list that readers walk row by row. What is no row is dropped. The request counts as failed
 * when there is no list, or no row in a list that is not empty.
 */
export function rowsOf<Row>(list: readonly Row[] | null | undefined, isRow: RowTest<Row>): Row[] {
  if (!Array.isArray(list)) throw new Error('The reply holds no list');
  const rows = list.filter(isRow);
  if (rows.length === 0 && list.length > 0) throw new Error('The reply holds no row as expected');
  return rows;
}

/** The same for the `result` of a reply. */
export const withRows =
  <Row>(isRow: RowTest<Row>) =>
  <Body extends Reply<Row[]>>({ data }: { data: Body }): { data: Body } => ({
    data: { ...data, result: rowsOf(data?.result, isRow) },
  });
