import { ClassRegistry } from '#engine/scene/ClassRegistry';
import type { LayerTypeValue } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';
import type { PanelClass } from '#ui/UIHooks';

/** Opens a feature's window by its name; false while the feature is not there. */
export function openView(name: string, ...params: unknown[]): boolean {
  return callView(name, 'openUI', ...params);
}

/** Calls another static operation of a feature's window. */
export function callView(name: string, operation: string, ...params: unknown[]): boolean {
  const view = ClassRegistry.byName(name) as Record<string, ((...params: unknown[]) => void) | undefined> | undefined;
  if (!view?.[operation]) return false;
  view[operation](...params);
  return true;
}

/** Opens a feature's window on a layer of the caller's choice. */
export function openViewOn(layer: LayerTypeValue, name: string, ...params: unknown[]): void {
  const view = ClassRegistry.byName(name) as PanelClass | undefined;
  if (view) WindowMgr.addPopUp(view, null, layer, ...params);
}
