/** Keys ask why an order can do nothing now, before it is given: a text, or null while it can. */
export const when = (holds: unknown, says: string): string | null => (holds ? says : null);
