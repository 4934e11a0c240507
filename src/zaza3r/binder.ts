/** Brings readings of the plant into the picture: they are read five times a second, and shown only when they change. */

export interface Binding<V = unknown> {
  /** Has to be cheap, and rounded to what the picture can show. */
  get(): V;
  apply(value: V): void;
}

const PERIOD = 0.2; // s
const NEVER = Symbol('not shown yet');

export class Binder {
  readonly list: (Binding & { last: unknown })[] = [];
  private readonly request: () => void;
  private waited = 0; // s
  private failed = false;

  constructor(request: () => void = () => {}) {
    this.request = request;
  }

  add<V>(binding: Binding<V>): this {
    this.list.push({ ...(binding as Binding), last: NEVER });
    return this;
  }
  addMany(bindings: readonly Binding[]): this {
    for (const binding of bindings) this.add(binding);
    return this;
  }

  tick(dt: number): boolean {
    this.waited += dt;
    if (this.waited < PERIOD) return false;
    this.waited = 0;
    return this.evaluate();
  }

  /** Reads everything now. True if anything has changed; then a frame is requested. */
  evaluate(): boolean {
    let changed = false;
    for (const binding of this.list) {
      try {
        const value = binding.get();
        if (value === binding.last) continue;
        binding.last = value;
        changed = true;
        binding.apply(value);
      } catch (failure) {
        this.report(failure);
      }
    }
    if (changed) this.request();
    return changed;
  }

  /** Makes the next evaluation show everything again. */
  reset(): void {
    for (const binding of this.list) binding.last = NEVER;
  }

  private report(failure: unknown): void {
    if (!this.failed) console.warn('[zaza3r] a binding failed', failure);
    this.failed = true;
  }
}
