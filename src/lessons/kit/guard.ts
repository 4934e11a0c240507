/** Runs what a lesson or an exam brings along. A slip in it is told once, and never stops the ship's clock. */
export function guard(name: string): <T>(run: () => T) => T | undefined {
  const told = new Set<string>();
  return run => {
    try {
      return run();
    } catch (error) {
      const slip = String(error);
      if (!told.has(slip)) console.error(`[${name}]`, error);
      told.add(slip);
    }
  };
}
