/** Writes several fields of a record at once. Unlike `Object.assign` it refuses a field that the record does not have. */
export const write = <T extends object>(record: T, values: Partial<NoInfer<T>>): T => Object.assign(record, values);
