import type { Prefab } from '#engine/assets/Prefab';
import { ClassRegistry } from '#engine/scene/ClassRegistry';
import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { App } from '../App';
import { marksOf } from './AssetMarks';
import { AutoDestroy } from './AutoDestroy';
import { ResBase } from './ResBase';

/** Settings that a view's class can have for its instances. */
export interface ViewClass<T extends Component = Component> {
  new (): T;
  /** True when a single instance is used for every opening. */
  SINGLE?: boolean;
  __$nx_res_asset_path__?: string;
}

/**
 * The instances of one view. The count is 1 for the cache and 1 for each existing instance, including idle ones in the
 * pool. So for a view with a single instance it is 2.
 */
export class ResPrefab extends ResBase<Prefab> {
  private readonly pool: Node[] = [];
  private single: Node | null = null;
  /** Whether unused instances may be destroyed, as the view's class says. Undefined until there was one. */
  private autoDestroy: boolean | undefined;

  override imlp(): Node {
    const node = this.takeSingle() ?? this.takePooled() ?? this.getIns();
    this.tag(node);
    App.timer.clear(this, this.delayDestroy);
    return node;
  }

  override release(node: Node, isOnDestroy = false): void {
    if (!this.isTagged(node)) return;
    if (isOnDestroy) {
      if (this.isSingle) App.timer.frameOnce(1, this, this.delayDestroy);
      return;
    }
    if (this.pool.includes(node)) return;
    this.putAway(node);
    if (!this.isSingle) this.pool.push(node);
    if (!this.isSingle || node === this.single) this.destroy();
    else App.log.error(`单例资源销毁时：节点!=单例节点${node.name}  ${this.single?.name}`);
  }

  override compare(node: unknown): boolean {
    return this.isTagged(node);
  }

  override destroy(): void {
    if (this.clearTime > 0 && this.checkDestroy()) App.timer.once(this.clearTime, this, this.delayDestroy);
  }

  override delayDestroy(): void {
    if (!this.checkDestroy()) return;
    for (const node of this.pool.splice(0)) this.destroyInstance(node);
    if (this.isSingle) {
      const node = this.single;
      this.single = null;
      this.destroyInstance(node);
    }
    this.SubRef();
    this.end();
  }

  /** Whether the view can be unloaded now. */
  checkDestroy(): boolean {
    if (!this.asset) {
      this.refCount = 0;
      return false;
    }
    if (!this.autoDestroy || this.isLocked) return false;
    // An instance that isn't in the pool is in use.
    if (!this.isSingle) return this.refCount === 1 + this.pool.length;
    if (this.single?.isValid) {
      if (this.refCount !== 2) {
        App.log.warn(`[资源回收]单例资源引用不等于2？：${this.name}`);
        return false;
      }
      if (this.single.visible) {
        App.log.warn(`[资源回收]正在回收的单例资源可见？：${this.name}`);
        return false;
      }
      return true;
    }
    if (this.refCount !== 2) App.log.warn(`[资源回收]单例资源已经被意外销毁了？：${this.name}`);
    return true;
  }

  protected override getIns(): Node {
    if (this.single) return this.single;
    const node = (this.asset as Prefab).instantiate();
    const marks = marksOf(node);
    marks.__$nx_dynamics_node = true;
    marks.__$nx_name = this.name;
    this.AddRef();
    if (!node.getComponent(AutoDestroy)) node.addComponent(AutoDestroy);

    const cls = this.viewClass;
    const view = cls ? node.getComponent<Component>(cls) : null;
    if (this.isSingle && view) {
      this.single = node;
      marks.__$nx_CBase = view;
    }
    if (this.isSingle || this.autoDestroy === undefined) this.autoDestroy = view?.autodestroy ?? false;
    return node;
  }

  private get viewClass(): ViewClass | undefined {
    return ClassRegistry.byName(this.name) as ViewClass | undefined;
  }

  private get isSingle(): boolean {
    return this.viewClass?.SINGLE === true;
  }

  private takeSingle(): Node | null {
    if (!this.single || this.single.isValid) return this.single;
    App.log.error(`！！！${this.name}单例资源产生了兼容行为，已被销毁，还被使用了，检查销毁的时候是否释放成功`);
    this.single = null;
    this.SubRef();
    return null;
  }

  private takePooled(): Node | null {
    const node = this.pool.pop();
    if (!node) return null;
    if (!node.isValid) {
      App.log.warn('[PrefabPool] imlp:获取到不可用对象，请检查在释放的时候是否移除了父级，');
      this.SubRef();
      return null;
    }
    node.visible = true;
    return node;
  }

  private putAway(node: Node): void {
    let isHandled = false;
    for (const component of [...node.components]) {
      if (!component.onRelease) continue;
      component.onRelease();
      isHandled = true;
    }
    if (isHandled) return;
    node.removeSelf();
    node.active = false;
  }

  private destroyInstance(node: Node | null): void {
    this.SubRef();
    if (!node?.isValid) return;
    const guard = node.getComponent(AutoDestroy);
    if (guard) guard.released = true;
    else App.log.warn(`${this.name}没有AutoDestroy组件？`);
    node.destroy();
  }
}
