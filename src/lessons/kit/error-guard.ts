/** Makes a runner for the functions of a lesson or exam. It logs each exception once, and the simulation goes on. */
export function errorGuard(name: string): <T>(run: () => T) => T | undefined {
  const logged = new Set<string>();
  return run => {
    try {
      return run();
    } catch (error) {
      const message = String(error);
      if (!logged.has(message)) console.error(`[${name}]`, error);
      logged.add(message);
    }
  };
}
