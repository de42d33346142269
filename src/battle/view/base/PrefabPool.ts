import type { Prefab } from '#engine/assets/Prefab';
import type { Component } from '#engine/scene/Component';
import { App } from '#framework/App';
import { prefabOf } from '#ui/layout/bind';

export type ViewClass<T extends Component = Component> = new () => T;

interface Kind {
  prefab: Prefab;
  idle: Component[];
}

/** Keeps small views for reuse, as hundreds of them are shown and removed in a battle. */
export class PrefabPool {
  private readonly kinds = new Map<unknown, Kind>();

  /** Registers the classes. False if one of them is no view. */
  init(classes: ViewClass | readonly ViewClass[]): boolean {
    const failed = [classes].flat().filter((cls) => !this.load(cls));
    return failed.length === 0;
  }

  get<T extends Component>(cls: ViewClass<T>): T | undefined {
    const kind = this.kinds.get(cls);
    if (!kind) {
      App.log.warn(`PrefabPool->请先在 PrefabPool.init(${cls.name}) 中初始化预制体`);
      return undefined;
    }
    const view = kind.idle.pop() ?? kind.prefab.instantiate().getComponent(cls);
    return view instanceof cls ? view : undefined;
  }

  /** Calls the view's `disposeObj` and removes it from its parent. */
  recover(view: Component & { disposeObj?(): void }): void {
    const kind = this.kinds.get(view.constructor);
    if (!view.isValid || kind?.idle.includes(view)) return;
    view.disposeObj?.();
    view.removeSelf();
    if (kind) kind.idle.push(view);
    else view.node.destroy();
  }

  clear(cls: ViewClass): void {
    for (const view of this.kinds.get(cls)?.idle ?? []) view.node.destroy();
    this.kinds.delete(cls);
  }

  clearAll(): void {
    for (const { idle } of this.kinds.values()) for (const view of idle) view.node.destroy();
    this.kinds.clear();
  }

  private load(cls: ViewClass): boolean {
    try {
      if (!this.kinds.has(cls)) this.kinds.set(cls, { prefab: prefabOf(cls), idle: [] });
      return true;
    } catch (error) {
      App.log.error(`PrefabPool init ${cls.name} fail`, error);
      return false;
    }
  }
}
