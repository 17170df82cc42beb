/** The body of nearly every answer of the exchange. */
export interface Reply<Result = unknown> {
  success?: boolean;
  result?: Result;
  meta?: { total_count?: number; [field: string]: unknown };
}

/** For requests of whose answer only the `result` is handed on. */
export const onlyResult = <Result>({ data }: { data: Reply<Result> }) => ({ data: data.result });
