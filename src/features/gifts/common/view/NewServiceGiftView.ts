import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { captionOf } from '#main/opening/UiSettings';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import { WideGiftRow } from '../../view/WideGiftRow';
import { NestGiftModule } from '../NestGiftModule';
import { NEW_SERVER_LOOKS } from './PeriodGiftDailyView';

const NewServiceGiftViewH = bind(
  CBaseView,
  { banner: view(() => ActivityBanner, { fill: true }), giftList: list(() => WideGiftRow) },
  { w: 640, h: 1000 },
);

/** A group of gifts as a tab of a storage box. */
@component('NewServiceGiftView')
export class NewServiceGiftView extends NewServiceGiftViewH {
  private uiId = '';

  override regView(): void {
    watchActivities(this, this.redraw);
  }

  onSelectShow(uiId: string): void {
    this.uiId = uiId;
    this.redraw();
    this.giftList.scrollTo(0);
  }

  private redraw(): void {
    const setting = UiSettingLO.get(this.uiId);
    if (!setting) return;
    const group = NestGiftModule.ins.getActivityGroupByUIID(this.uiId);
    if (!group?.checkEnter()) {
      StorageBoxMgr.refresh();
      return;
    }
    const onEnd = () => this.redraw();
    this.banner.show({ ...NEW_SERVER_LOOKS, title: captionOf(setting), endTime: group.getEndTime(), onEnd });
    this.giftList.array = group.getGiftList().flatMap((record) => record.toRow() ?? []);
  }
}
