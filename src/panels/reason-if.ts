/**
 * Returns the reason `says` if `holds` is true, otherwise null. With it, panels say why an order can do nothing now.
 */
export const reasonIf = (holds: unknown, says: string): string | null => (holds ? says : null);
