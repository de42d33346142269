import { Material } from '#engine/assets/Material';

/** Materials that skeletons share. */
export class SpineMaterials {
  /** Fills the figure with the skeleton's colour, which is `hitColor` when it is hit. */
  static readonly hitColorMat = new Material('flash');
  static readonly hitColor = '#ff5a48';
}
