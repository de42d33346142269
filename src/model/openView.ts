import { ClassRegistry } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { CBasePanel } from '#ui/base/CBasePanel';
import type { OpenParams } from '#ui/base/OpenParams';
import type { LayerTypeValue } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';

/**
 * The views that code below them opens or uses, by their registered name. Each feature adds its own:
 *
 *     declare module '#model/openView' { interface Views { PlayerInfoWin: typeof PlayerInfoWin } }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Views {}

type NameOf<Kind> = { [Name in keyof Views]: Views[Name] extends Kind ? Name : never }[keyof Views];

interface Opened {
  openUI(...params: never[]): void;
}

/** The parameters of the class's own `openUI`, or without one those of its life-cycle methods. */
type ParamsOf<Cls extends Opened> = Cls extends new () => infer View
  ? Parameters<Cls['openUI']> extends never[]
    ? OpenParams<View>
    : Parameters<Cls['openUI']>
  : Parameters<Cls['openUI']>;

/** The class of a feature's view, for code below it. Undefined while the feature isn't loaded. */
export function lateView<Name extends keyof Views>(name: Name): Views[Name] | undefined {
  return ClassRegistry.byName(name) as Views[Name] | undefined;
}

/** Opens a feature's window. False while the feature isn't loaded. */
export function openView<Name extends NameOf<Opened>>(name: Name, ...params: ParamsOf<Views[Name]>): boolean {
  const view = lateView(name) as { openUI(...params: unknown[]): void } | undefined;
  if (view) view.openUI(...params);
  else App.log.warn(`openView: there is no ${name}`);
  return !!view;
}

/** Opens a feature's window on the given layer. */
export function openViewOn<Name extends NameOf<new () => CBasePanel>>(
  layer: LayerTypeValue,
  name: Name,
  ...params: OpenParams<InstanceType<Views[Name]>>
): void {
  const view = lateView(name);
  if (view) WindowMgr.addPopUp(view, null, layer, ...params);
}
