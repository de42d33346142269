import { component } from '#engine/scene/ClassRegistry';
import { ActivityTab } from '#features/activity/storage/ActivityTab';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import { WideGiftRow } from '../../view/WideGiftRow';
import { NestGiftModule } from '../NestGiftModule';
import { NEW_SERVER_LOOKS } from './PeriodGiftDailyView';

const NewServiceGiftViewH = bind(
  ActivityTab,
  { banner: view(() => ActivityBanner, { fill: true }), giftList: list(() => WideGiftRow) },
  { w: 640, h: 1000 },
);

/** A group of gifts as a tab of a storage box. */
@component('NewServiceGiftView')
export class NewServiceGiftView extends NewServiceGiftViewH {
  override onSelectShow(uiId: string): void {
    super.onSelectShow(uiId);
    this.giftList.scrollTo(0);
  }

  protected override redraw(): void {
    const setting = UiSettingLO.get(this.uiId);
    if (!setting) return;
    const group = NestGiftModule.ins.getActivityGroupByUIID(this.uiId);
    if (!group?.checkEnter()) {
      StorageBoxMgr.refresh();
      return;
    }
    this.banner.show({
      ...NEW_SERVER_LOOKS,
      bestReward: group.getBestReward(),
      endTime: group.getEndTime(),
      onEnd: () => this.redraw(),
    });
    this.giftList.array = group.getGiftList().flatMap((record) => record.toRow() ?? []);
  }
}
