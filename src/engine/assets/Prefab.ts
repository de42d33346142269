import type { Node } from '../scene/Node';
import { Asset } from './Asset';

/** A view's layout as an asset: every `instantiate` gives a fresh tree that is not attached yet. */
export class Prefab extends Asset {
  constructor(
    /** The registered name of the root's component class. */
    name: string,
    private readonly make: () => Node,
  ) {
    super();
    this.name = name;
  }

  instantiate(): Node {
    return this.make();
  }
}
