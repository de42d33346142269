import { Material } from '#engine/assets/Material';

/** Looks that skeletons share. */
export class SpineMaterials {
  /** Covers the figure with the skeleton's own colour, which is `hitColor` at a hit. */
  static readonly hitColorMat = new Material('flash');
  static readonly hitColor = '#ff5a48';
}
