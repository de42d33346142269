import type { Node } from '#engine/scene/Node';
import { NXImage } from '../../widgets/NXImage';

/** Has the node show a picture by its name. A stretched one keeps its borders and leaves the node's size alone. */
export function addPicture(node: Node, name: string, isStretched = false): NXImage {
  const picture = node.addComponent(NXImage);
  if (isStretched) {
    picture.type = 'sliced';
    picture.sizeMode = 'custom';
  }
  if (name) picture.skin = name;
  return picture;
}
