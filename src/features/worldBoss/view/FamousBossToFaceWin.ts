import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { rewardRow } from '#model/cell/pieces';
import { BossSettingLO } from '#tables/famousBoss/BossSettingLO';
import { FamousConfigSettingLO as Value } from '#tables/famousBoss/FamousConfigSettingLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { WindowUtil } from '#ui/layers/WindowUtil';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, countdown, label, row, title, view } from '#ui/layout/pieces';
import { FamousBossModule } from '../FamousBossModule';
import { FamousBossMsg } from '../FamousBossMsg';
import { FamousBossState as State } from '../FamousBossState';

const FamousBossToFaceWinH = bind(CBaseWin, {
  titleTF: title('天魔入侵'),
  bannerView: view(() => ActivityBanner, { fill: true }),
  rewardsBox: rewardRow({ w: 376 }),
  timeBox: row(
    { gap: 0, live: true },
    {
      preTF: label('', { size: TypeSize.large, color: Look.fadedInk }),
      timeTF: countdown('$1', { size: TypeSize.large, color: Look.jade, endedText: '时间获取中...' }),
    },
  ),
  toBtn: button('前往诛魔', { main: true }),
});

/** Announces the world boss, before the event and when it begins. */
@component('FamousBossToFaceWin')
export class FamousBossToFaceWin extends FamousBossToFaceWinH {
  /** The window's rank among what waits to be shown: a higher one comes first. */
  static readonly stackSorted = 600;

  /** Waits until the player is in the main scene. */
  static override openUI(): void {
    WindowUtil.ins.addDelayWindow(FamousBossToFaceWin, true, false, null, LayerType.UI_UP);
  }

  override regView(): void {
    const { OnFamousBossStateChange, OnFamousBossInfoChange } = FamousBossMsg;
    this.regViewFun(FamousBossModule.ins, [OnFamousBossStateChange, OnFamousBossInfoChange], this.draw);
  }

  override onShow(): void {
    this.addClick(this.toBtn, this.go);
    this.rewardsBox.array = Value.TOFACE_PREVIEW_REWARDS?.list;
    fitView(this.node);
    this.draw();
  }

  private draw(): void {
    const { schedule } = FamousBossModule.ins;
    // The window may have waited for its turn until the event was over, and the next one far away.
    if (schedule.state !== State.None && !schedule.isOpen && !schedule.isNear) {
      this.closeSelf();
      return;
    }
    const boss = BossSettingLO.get(new Date(schedule.startTime).getDay() || 7);
    const slogan = '群侠并肩，共诛天魔';
    this.bannerView.show({ title: boss?.name ?? '', slogan, color: 'red', emblem: 'devil-mask' });
    this.preTF.text = schedule.state === State.Prepare ? '准备中：' : '请战中：';
    this.timeTF.set(schedule.changeTime);
  }

  private go(): void {
    if (!FamousBossModule.ins.checkMainOpen()) return;
    MainUIMgr.ins.openFun(UiId.FAMOUS_BOSS);
    this.closeSelf();
  }
}
