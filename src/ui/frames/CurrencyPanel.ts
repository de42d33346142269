import type { Prefab } from '#engine/assets/Prefab';
import { Layout } from '#engine/layout/Layout';
import { ClassRegistry, component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import type { CurrencyItemComp } from '#model/wallet/CurrencyItemComp';
import { prefabOf } from '../layout/bind';
import { UIUtil } from '../UIUtil';

const ITEM = 'CurrencyItemComp';

/** The amounts of the currencies that a view needs, side by side. */
@component('CurrencyPanel')
export class CurrencyPanel extends Component {
  /** All boxes created so far. Those that aren't needed are hidden. */
  readonly currencyList: CurrencyItemComp[] = [];
  private prefab: Prefab | null = null;

  get currencyPrefab(): Prefab | null {
    const item = ClassRegistry.byName(ITEM) as (new () => CurrencyItemComp) | undefined;
    this.prefab ??= item ? prefabOf(item) : null;
    return this.prefab;
  }

  set currencyPrefab(prefab: Prefab | null) {
    this.prefab = prefab;
  }

  /** Takes keys of the wallet's boxes, or records with type and code. Without any the panel is hidden. */
  async Show(currencyTypes: readonly unknown[] | undefined): Promise<void> {
    const prefab = this.currencyPrefab;
    this.visible = !!prefab && !!currencyTypes?.length;
    if (!prefab || !this.visible) return;
    UIUtil.simpleReuse(this, this.currencyList, prefab, currencyTypes ?? [], (item: CurrencyItemComp) =>
      item.setCurrency(item.dataSource),
    );
    this.updateLayout();
  }

  getCurrencyBox(index: number): CurrencyItemComp | undefined {
    return this.currencyList[index];
  }

  updateLayout(): void {
    this.getComponent(Layout)?.updateLayout();
  }
}
