/**
 * The handlers of one kind (of buffs, passive effects, selectors and so on), by the type that the tables write. They
 * are registered once, when the simulation is loaded.
 */
export class LeafRegistry<Leaf> {
  private readonly leaves = new Map<string, Leaf>();

  constructor(readonly kind: string) {}

  /** Throws if the type already exists. */
  add(leaves: Readonly<Partial<Record<string, Leaf>>>): void {
    for (const [type, leaf] of Object.entries(leaves)) {
      if (!leaf) continue;
      if (this.leaves.has(type)) throw new Error(`${this.kind}: ${type} is defined twice`);
      this.leaves.set(type, leaf);
    }
  }

  get(type: string): Leaf | undefined {
    return this.leaves.get(type);
  }

  types(): string[] {
    return [...this.leaves.keys()];
  }
}
