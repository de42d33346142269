import { Material } from '#engine/assets/Material';

/** Looks that skeletons share. */
export class SpineMaterials {
  static readonly greyMat = new Material('gray');
  /** Covers the figure with the skeleton's own colour, which is `hitColor` at a hit. */
  static readonly hitColorMat = new Material('flash');
  static readonly hitColor = '#ff5a48';

  /** The login waits for it. The materials need no files, so there is nothing to wait for. */
  static async Init(): Promise<void> {}
}
