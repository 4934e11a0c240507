/**
 * `Object.assign` with a type check: a field that the record does not have is an error. Of several `values` the later ones
 * take precedence.
 */
export const setFields = <T extends object>(record: T, ...values: readonly Partial<NoInfer<T>>[]): T =>
  Object.assign(record, ...values);
