import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { watchActivities } from '#features/activity/watchActivities';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, image, label, list, progress, view } from '#ui/layout/pieces';
import { LimitPackageParser } from '../LimitPackageParser';
import { openPackages } from '../oneTimeMall';
import { DigitRow } from './DigitRow';
import { OneTimeOnlyMallAchItem } from './OneTimeOnlyMallAchItem';

const ON_BANNER = { color: Look.paper, stroke: Look.ink };

const OneTimeOnlyMallAchWinH = bind(CBaseWin, {
  headView: windowHead(),
  bannerBox: box(
    { w: 560, h: 208 },
    {
      bannerImg: image('ui_banner_blue', { x: 0, y: 0, w: 560, h: 208 }),
      targetTF: label('目标', { x: -224, y: 60, ...ON_BANNER }),
      targetDigits: view(() => DigitRow, { x: -40, y: 60 }),
      currentTF: label('当前', { x: -224, y: 4, ...ON_BANNER }),
      currentDigits: view(() => DigitRow, { x: -40, y: 4 }),
      glowImg: image('ui_guang', { x: 184, y: 28, w: 184, h: 184 }),
      integralImg: image('', { x: 184, y: 28, w: 100, h: 100 }),
      progressBar: progress({ x: 0, y: -64, w: 496 }),
      progressTF: label('', { x: 0, y: -64, w: 320, size: TypeSize.small, ...ON_BANNER }),
    },
  ),
  achList: list(() => OneTimeOnlyMallAchItem, { h: 616, empty: '暂无奖励' }),
  buyBtn: button('前往购买', { main: true }),
});

const packages = () => ActivityModule.ins.getActivityByUiId(UiId.LIMIT_PACKAGE, LimitPackageParser);

/** What the charge of the limit packages has earned. */
@component('OneTimeOnlyMallAchWin')
export class OneTimeOnlyMallAchWin extends OneTimeOnlyMallAchWinH {
  static canOpen(): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.LIMIT_PACKAGE) && !!packages()?.isOpen();
  }

  static override openUI(): void {
    if (OneTimeOnlyMallAchWin.canOpen()) super.openUI();
  }

  override regView(): void {
    watchActivities(this, this.redraw);
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshActivityGlobalInfo, this.redraw);
  }

  override onShow(): void {
    this.headView.setData(UiId.CHARGE_ACH);
    this.headView.setHelpId('ONE_TIME_ONLY_HELP');
    for (const way of [this.integralImg, this.buyBtn]) this.addClick(way, () => packages()?.isOpen() && openPackages());
    this.redraw();
    this.achList.scrollTo(0);
  }

  private redraw(): void {
    const parser = packages();
    if (!parser) {
      this.closeSelf();
      return;
    }
    const { chargeNum } = parser;
    const goal = parser.isMax ? parser.getAchLos().at(-1) : parser.getCurTargetLo();
    this.targetDigits.value = parser.chargeTarget ?? 0;
    this.currentDigits.value = chargeNum;
    this.progressTF.text = goal ? `${chargeNum}/${goal.chargeNum}` : '';
    this.progressBar.progress = goal ? Math.min(1, chargeNum / Math.max(1, goal.chargeNum)) : 0;
    this.integralImg.skin = parser.getAchActivityLo()?.costs?.item1st?.parser?.getShowImg(100, 100) ?? '';
    this.achList.array = parser.getAchLosSort().map((pair, index) => ({ ...pair, parser, index }));
  }
}
