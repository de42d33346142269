import { UiSettingLO } from '#tables/main/UiSettingLO';
import type { CBaseView } from '#ui/base/CBaseView';
import type { UiSetting } from '../opening/UiSettings';
import { StorageTab } from './StorageTab';

/** The content of a tab. It finds its activity by the UI id that it is given. */
export interface StorageView extends CBaseView {
  onSelectShow?(uiId: string, ...params: unknown[]): void;
  onSelectHide?(): void;
}

/** One tab of a storage box. */
export class StorageData {
  viewCls: (new () => StorageView) | undefined;
  tab = new StorageTab();
  /** For the view's `onSelectShow`. */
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
