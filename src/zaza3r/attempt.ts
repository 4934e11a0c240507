/** A reading that fails must not take the others with it. */
export const attempt = <T>(ask: () => T, otherwise: T): T => {
  try {
    return ask();
  } catch {
    return otherwise;
  }
};
