import { ClassRegistry } from '#engine/scene/ClassRegistry';
import { marksOf } from '#framework/loader/AssetMarks';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import type { PanelClass } from '../UIHooks';
import type { LayerNode } from './LayerNode';
import type { OpenCallback } from './UIOpenResult';

const SLOT = '__$nx_openui_config__';

/** How a view has to be opened. Each view class has one object, which every opening fills anew. */
export class ViewParams {
  layer: LayerNode | null = null;
  params: unknown[] | null = null;
  callbacks: OpenCallback | null = null;
  uicls: PanelClass | null = null;
  /** Whether a waiting sign is shown if the view loads slowly. */
  showLoading = false;
  /** Whether a tap beside the view can close it. */
  vacancy = false;
  /** The text of the hint below a window. */
  popText = '点击空白处关闭';

  /** The parameters of this class. A subclass has its own. */
  static of(cls: PanelClass): ViewParams {
    const slots = cls as unknown as Record<string, ViewParams>;
    if (!Object.hasOwn(slots, SLOT)) {
      Object.defineProperty(slots, SLOT, { value: new ViewParams(), configurable: true, writable: true });
    }
    return slots[SLOT];
  }

  /** The key of a view, which is the path of its prefab. */
  static keyOf(cls: PanelClass): string {
    const name = marksOf(cls).__$nx_res_asset_path__ ?? ClassRegistry.nameOf(cls);
    return (name && LoaderConfig.getPathByName(name)) ?? '';
  }

  get prefabPath(): string {
    return this.uicls ? ViewParams.keyOf(this.uicls) : '';
  }

  clearData(): void {
    this.layer = null;
    this.params = null;
    this.callbacks = null;
    this.uicls = null;
  }
}
