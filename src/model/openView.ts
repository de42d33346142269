import { ClassRegistry } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { LayerTypeValue } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';
import type { PanelClass } from '#ui/UIHooks';
import type { FeatureView } from './FeatureNames';

/** The class of a feature's view, for code below it; nothing while the feature is not there. */
export function lateView<Statics extends object>(name: FeatureView): Statics | undefined {
  return ClassRegistry.byName(name) as Statics | undefined;
}

/** Opens a feature's window; false while the feature is not there. */
export function openView(name: FeatureView, ...params: unknown[]): boolean {
  const view = lateView<{ openUI(...params: unknown[]): void }>(name);
  if (view) view.openUI(...params);
  else App.log.warn(`openView: there is no ${name} yet`);
  return !!view;
}

/** Opens a feature's window on a layer of the caller's choice. */
export function openViewOn(layer: LayerTypeValue, name: FeatureView, ...params: unknown[]): void {
  const view = lateView<PanelClass>(name);
  if (view) WindowMgr.addPopUp(view, null, layer, ...params);
}
