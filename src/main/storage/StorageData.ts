import { UiSettingLO } from '#tables/main/UiSettingLO';
import type { CBaseView } from '#ui/base/CBaseView';
import type { UiSetting } from '../opening/UiSettings';
import { StorageTab } from './StorageTab';

/** The view of a tab. It finds its activity by the UI id that it gets. */
export interface StorageView extends CBaseView {
  onSelectShow?(uiId: string, ...params: unknown[]): void;
  onSelectHide?(): void;
}

/** One tab of a storage box. */
export class StorageData {
  viewCls: (new () => StorageView) | undefined;
  tab = new StorageTab();
  /** Parameters for the view's `onSelectShow`. */
  readonly params: [uiId: string, ...more: unknown[]];

  constructor(readonly uiid: string) {
    this.params = [uiid];
  }

  get uiLO(): UiSetting | undefined {
    return UiSettingLO.get(this.uiid);
  }

  get sort(): number {
    return this.uiLO?.sort ?? 0;
  }
}
