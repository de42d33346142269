import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { claimableFirst } from '#model/claim/ClaimState';
import { TaskRow, type TaskRowData } from '#model/claim/TaskRow';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import { EventTab } from '../../shared/EventTab';
import { openPlate, type TurntableParser } from '../TurntableParser';

@component('UniversePlateAchItem')
class UniversePlateAchItem extends bind(TaskRow, {}, { w: 640 }) {}

const UniversePlateAchViewH = bind(
  EventTab,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    achList: list(() => UniversePlateAchItem, { empty: '活动已结束' }),
  },
  { w: 640, h: 1000 },
);

/** Rewards for everybody, by the grand prizes that all players have won. */
@component('UniversePlateAchView')
export class UniversePlateAchView extends UniversePlateAchViewH {
  override regView(): void {
    super.regView();
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshActivityGlobalInfo, this.redraw);
  }

  protected override redraw(): void {
    const parser = openPlate();
    this.banner.show({
      ...this.look,
      title: '共转乾坤',
      slogan: `全服已抽中${StringUtil.num2Wan(parser?.achievements.value ?? 0)}次乾坤大奖`,
      bestReward: parser?.achievements.rows.at(-1)?.rewards?.item1st,
      endTime: parser?.endTime,
    });
    this.achList.array = parser ? achievementRows(parser) : [];
  }
}

function achievementRows({ achievements, activityId }: TurntableParser): TaskRowData[] {
  const rows = [...achievements.states].map(([{ id, times, rewards }, state]) => ({
    text: `全服抽中${times}次乾坤大奖`,
    progress: achievements.value,
    total: times,
    rewards: rewards?.list,
    state,
    onClaim: () => ActivityNetCmd.ins.drawItemReward(activityId, id, id),
    onGo: () => StorageBoxMgr.openBox(UiId.UNIVERSE_PLATE, UiId.UNIVERSE_PLATE_MAIN),
  }));
  return rows.sort(claimableFirst);
}
