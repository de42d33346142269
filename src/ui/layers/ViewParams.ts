import { ClassRegistry } from '#engine/scene/ClassRegistry';
import { marksOf } from '#framework/loader/AssetMarks';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import type { PanelClass } from '../UIHooks';
import type { LayerNode } from './LayerNode';
import type { OpenCallback } from './UIOpenResult';

const SLOT = '__$nx_openui_config__';

/** How a view is to be opened. Each view class has one for the whole run; every opening fills it anew. */
export class ViewParams {
  layer: LayerNode | null = null;
  params: unknown[] | null = null;
  callbacks: OpenCallback | null = null;
  uicls: PanelClass | null = null;
  /** A slow load shows that something is happening. */
  showLoading = false;
  /** A tap beside the view may close it. */
  vacancy = false;
  /** The hint below a window. */
  popText = '点击空白处关闭';

  /** The class's own parameters; a subclass never shares its parent's. */
  static of(cls: PanelClass): ViewParams {
    const slots = cls as unknown as Record<string, ViewParams>;
    if (!Object.hasOwn(slots, SLOT)) {
      Object.defineProperty(slots, SLOT, { value: new ViewParams(), configurable: true, writable: true });
    }
    return slots[SLOT];
  }

  /** The key under which a view is known everywhere: the path of its prefab. */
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
