import type { Node } from '#engine/scene/Node';
import { NXImage } from '../../widgets/NXImage';

/** Lets the node show a picture by its name. If stretched, it keeps its borders and doesn't change the node's size. */
export function addPicture(node: Node, name: string, isStretched = false): NXImage {
  const picture = node.addComponent(NXImage);
  if (isStretched) {
    picture.type = 'sliced';
    picture.sizeMode = 'custom';
  }
  if (name) picture.skin = name;
  return picture;
}
