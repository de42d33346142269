import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { LoaderMgr } from '#framework/loader/LoaderMgr';

/** Loads the view that a reward type puts on its cell. Without `cls` its feature isn't loaded, and there is none. */
export async function loadCellPart<T extends Component>(
  cls: (new () => T) | undefined,
  parent: Node,
): Promise<T | undefined> {
  const part = cls && (await LoaderMgr.loadUIComp(false, parent, cls));
  // If the cell's window has closed meanwhile, the part was destroyed with it.
  if (!part || !parent.isValid) return undefined;
  part.pos(0, 0).scaleXY(1, 1);
  return part;
}
