/** What is wrong with a field of the order, by its name in the order; an empty text is no fault. */
export type OrderFieldErrors = Readonly<Record<string, string>>;
