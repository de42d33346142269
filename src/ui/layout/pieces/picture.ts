import { Sprite } from '#engine/render/Sprite';
import { ClassRegistry } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';

/** A sprite that shows a picture by its name. */
export interface Picture extends Sprite {
  skin: string;
}

/** Has the node show a picture by its name; it loads by itself. */
export function addPicture(node: Node, name: string, isStretched = false): Picture {
  const cls = (ClassRegistry.byName('NXImage') as (new () => Picture) | undefined) ?? (Sprite as new () => Picture);
  const picture = node.addComponent(cls);
  if (isStretched) {
    picture.type = 'sliced';
    picture.sizeMode = 'custom';
  }
  if (name) picture.skin = name;
  return picture;
}
