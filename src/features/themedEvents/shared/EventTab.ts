import { ActivityTab } from '#features/activity/storage/ActivityTab';
import { captionOf } from '#main/opening/UiSettings';
import type { StorageBoxReg } from '#main/storage/StorageBoxReg';
import type { StorageView } from '#main/storage/StorageData';
import type { StorageTab } from '#main/storage/StorageTab';
import type { BannerLook } from '#model/cell/ActivityBanner';
import { UiSettingLO } from '#tables/main/UiSettingLO';

const NO_LOOK: BannerLook = { color: 'red', emblem: 'chest' };

/** A tab that several events have, each in its own look. */
export class EventTab extends ActivityTab {
  protected look = NO_LOOK;

  protected get title(): string {
    const row = UiSettingLO.get(this.uiId);
    return row ? captionOf(row) : '';
  }

  override onSelectShow(uiId: string, look = NO_LOOK): void {
    this.look = look;
    super.onSelectShow(uiId);
  }
}

/** Enters tabs by their UI ids, and hands all of them the event's look. `tab` says when they are there. */
export function regEventTabs(
  registry: StorageBoxReg,
  look: BannerLook,
  tabs: Readonly<Record<string, new () => StorageView>>,
  tab?: new () => StorageTab,
): void {
  for (const [uiId, view] of Object.entries(tabs)) registry.regView(uiId, view, tab).injuectParams(uiId, look);
}
