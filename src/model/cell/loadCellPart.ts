import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { LoaderMgr } from '#framework/loader/LoaderMgr';

/** A view that a reward type puts on its cell; nothing while its feature, and so its class, is not there. */
export async function loadCellPart<T extends Component>(
  cls: (new () => T) | undefined,
  parent: Node,
): Promise<T | undefined> {
  const part = cls && (await LoaderMgr.loadUIComp(false, parent, cls));
  // The cell's window may have closed meanwhile, and has taken the part with it.
  if (!part || !parent.isValid) return undefined;
  part.pos(0, 0).scaleXY(1, 1);
  return part;
}
