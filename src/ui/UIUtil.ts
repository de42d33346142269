import { Prefab } from '#engine/assets/Prefab';
import type { Camera } from '#engine/camera/Camera';
import { type AnyClass, ClassRegistry } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import type { Node, Point } from '#engine/scene/Node';
import { App } from '#framework/App';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import { LoaderMgr } from '#framework/loader/LoaderMgr';
import { StringUtil } from '#framework/StringUtil';
import { templateOf } from './list/templateOf';

type ComponentClass<T extends Component = Component> = new () => T;
type Item = Node | Component;
// biome-ignore lint/suspicious/noExplicitAny: the caller knows what its items are
type ItemHandler = (item: any, index: number) => void;

const TINY = 50;
const NORMAL = 200;

/** Helpers for views. */
export class UIUtil {
  /** Visits every valid node of the tree, children before their parent. */
  static walkNode<A>(node: Node, visit: (node: Node, arg: A) => void, arg?: A): void {
    if (!node.isValid) return;
    for (const child of [...node.children]) UIUtil.walkNode(child, visit, arg);
    if (node.isValid) visit(node, arg as A);
  }

  /** Whether the node itself and its layer are visible. Nodes between them aren't checked. */
  static findVisibleInHierarchy(node: Node | null | undefined): boolean {
    return node?.visibleInHierarchy ?? false;
  }

  /** Visits the component of every node that has one, parents before children. */
  static findComponent<T>(node: Node, cls: AnyClass<T>, visit: (component: T) => void): void {
    const own = node.getComponent(cls);
    if (own) visit(own);
    for (const child of [...node.children]) UIUtil.findComponent(child, cls, visit);
  }

  static findComponentByFlag(node: Node, flag: string, visit: (component: Component) => void): void {
    for (const component of [...node.components]) if (flagOf(component) === flag) visit(component);
    for (const child of [...node.children]) UIUtil.findComponentByFlag(child, flag, visit);
  }

  /** A component of this class on the given node, or on a new node made from its prefab. */
  static async imlpComponent<T extends Component>(
    single: boolean,
    parent: Node,
    cls: ComponentClass<T> | undefined,
    node?: Node,
  ): Promise<T | null> {
    if (!cls) return null;
    const target = node ?? (await LoaderMgr.loadUIComp(single, parent, cls))?.node;
    if (!target) {
      const name = ClassRegistry.nameOf(cls) ?? cls.name;
      App.log.nx(`组件创建loadUIComp失败：单例：${single}，组件名称：${name} }，是否传node:${!!node}`);
      return null;
    }
    return target.getComponent(cls) ?? target.addComponent(cls);
  }

  /**
   * Shows one item for each entry of `datas`. Existing `items` are used again, missing ones are made from the template,
   * and the rest is hidden. `updateFn` fills every visible item, `createFn` runs once for each new one.
   */
  static simpleReuse(
    parent: Item,
    items: Item[],
    template: Prefab | Node,
    datas: readonly unknown[],
    compCls?: ComponentClass | ItemHandler | null,
    updateFn?: ItemHandler | null,
    createFn?: ItemHandler | null,
  ): void {
    if (compCls && !isComponentClass(compCls)) {
      UIUtil.simpleReuse(parent, items, template, datas, null, compCls as ItemHandler, updateFn);
      return;
    }
    const cls = compCls as ComponentClass | null | undefined;
    const prefab = template instanceof Prefab ? template : templateOf(template);
    for (let i = datas.length; i < items.length; i++) items[i].visible = false;
    for (const [index, data] of datas.entries()) {
      let item = items[index];
      const isNew = !item;
      if (!item) {
        const node = prefab.instantiate().pos(0, 0);
        parent.addChildLast(node);
        item = (node.getComponent(cls ?? prefab.name) as Component | null) ?? node;
        items.push(item);
      }
      item.visible = true;
      (item as { dataSource?: unknown }).dataSource = data;
      if (isNew) createFn?.(item, index);
      updateFn?.(item, index);
    }
    if (!(template instanceof Prefab)) template.active = false;
  }

  /** The picture of the icon that suits the width. Without a size it is the normal one, if that exists. */
  static getIconUrl(name: string, width: number, height: number): string {
    if (!width || !height) return LoaderConfig.hasAsset(`normal_${name}`) ? `normal_${name}` : name;
    if (width < TINY) return `tiny_${name}`;
    return width < NORMAL ? `normal_${name}` : `big_${name}`;
  }

  /** Converts a place from the parent's top left corner, y downwards, to its own space. Assumes centred anchors. */
  static topLeftToLocal(node: Node | null | undefined, x: number, y: number): Point {
    const parent = node?.parent;
    if (!parent) return { x: 0, y: 0 };
    return {
      x: -parent.w * parent.anchor_X + node.w * node.anchor_X + x,
      y: parent.h * (1 - parent.anchor_Y) - node.h * node.anchor_Y - y,
    };
  }

  /** The scene or window that contains the node. */
  static findUIInScene(node: Node): Component | undefined {
    for (let each = node.parent; each; each = each.parent) {
      const panel = each.components.find((component) => /^CBase(Scene|Win)$/.test(flagOf(component) ?? ''));
      if (panel) return panel;
    }
    return undefined;
  }

  /** Sets the render layer of the whole tree, as children don't inherit it. */
  static changeUILayer(node: Node, layer: number): void {
    UIUtil.walkNode(node, (each) => {
      each.layer = layer;
    });
  }

  /** The world position at which the second camera shows the node where the first one does. */
  static transformCamera(node: Node, from: Camera, to: Camera = App.gui.camera): Point {
    return to.screenToWorld(from.worldToScreen({ x: node.worldX, y: node.worldY }));
  }

  /** Sorts the children by height, so that lower ones are drawn in front. */
  static sortByPositionY(parent: Node, compare: (a: Node, b: Node) => number = UIUtil.sortY): void {
    for (const [index, child] of [...parent.children].sort(compare).entries()) child.setSiblingIndex(index);
  }

  static sortY(a: Node, b: Node): number {
    return b.y - a.y;
  }

  static num2Wan(value: number, latin = false): string {
    return StringUtil.num2Wan(value, latin);
  }

  /** Formats a fraction as a percentage. */
  static num2Per(value: number, digits = 1): string {
    return StringUtil.num2Per(value, digits);
  }
}

function flagOf(component: Component): string | undefined {
  return (component as { NX_FLAG?: string }).NX_FLAG;
}

function isComponentClass(value: unknown): boolean {
  return typeof value === 'function' && value.prototype instanceof Component;
}
