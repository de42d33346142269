import { ClassRegistry } from '#engine/scene/ClassRegistry';

/** Opens a feature's window by its name; false while the feature is not there. */
export function openView(name: string, ...params: unknown[]): boolean {
  const view = ClassRegistry.byName(name) as { openUI?: (...params: unknown[]) => void } | undefined;
  if (!view?.openUI) return false;
  view.openUI(...params);
  return true;
}
