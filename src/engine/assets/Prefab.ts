import type { Node } from '../scene/Node';
import { Asset } from './Asset';

/** A view's layout as an asset. Each `instantiate` creates a new tree without a parent. */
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
