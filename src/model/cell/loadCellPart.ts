import { ClassRegistry } from '#engine/scene/ClassRegistry';
import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { LoaderMgr } from '#framework/loader/LoaderMgr';

/** A view that a reward type puts on its cell, by its name; nothing while its feature is not there. */
export async function loadCellPart<T extends Component>(name: string, parent: Node): Promise<T | undefined> {
  const cls = ClassRegistry.byName(name) as (new () => T) | undefined;
  const part = cls && (await LoaderMgr.loadUIComp(false, parent, cls));
  part?.pos(0, 0).scaleXY(1, 1);
  return part ?? undefined;
}
