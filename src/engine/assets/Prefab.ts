import type { Node } from '../scene/Node';

/** A view's layout as an asset: every `instantiate` gives a fresh tree that is not attached yet. */
export class Prefab {
  constructor(
    /** The registered name of the root's component class. */
    readonly name: string,
    private readonly make: () => Node,
  ) {}

  instantiate(): Node {
    return this.make();
  }
}
