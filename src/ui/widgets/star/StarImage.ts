import { Node } from '#engine/scene/Node';
import { NXImage } from '../NXImage';

/** One place in a row of stars. */
export class StarImage extends Node {
  readonly imageComp: NXImage = this.addComponent(NXImage);
}
