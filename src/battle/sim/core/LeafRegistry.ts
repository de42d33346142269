/**
 * The leaves of one kind (buff handlers, passive effects, selectors, ...) by the type that the tables write.
 * The tables of leaves are entered once, when the simulation is loaded.
 */
export class LeafRegistry<Leaf> {
  private readonly leaves = new Map<string, Leaf>();

  constructor(readonly kind: string) {}

  /** A type that is there already is a mistake of ours. */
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
