import { component } from '#engine/scene/ClassRegistry';
import { CartGradeList } from '#features/escort/map/CartGradeList';
import { cartPicture } from '#features/escort/pictures';
import { App } from '#framework/App';
import { CostItemComp } from '#model/cell/CostItemComp';
import { QualityUtil } from '#model/quality/QualityUtil';
import { GuardConfigValueLO as Value } from '#tables/convoy/GuardConfigValueLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, column, label, redDot, row, title, view } from '#ui/layout/pieces';
import { NoRemindConfirmWin } from '#ui/windows/NoRemindConfirmWin';
import { NoRemindType } from '#ui/windows/NoRemindType';
import { permissionsDesc } from '../convoyTexts';
import { GuardModule } from '../GuardModule';
import { GuardMsg } from '../GuardMsg';
import { GuardNetCmd } from '../GuardNetCmd';
import { reqStartConvoy } from '../orders';

const GuardStartConvoyWinH = bind(
  CBaseWin,
  {
    titleTF: title('押运'),
    gradeBox: view(() => CartGradeList),
    wayBox: row(
      { gap: 32, w: 560, h: 32, live: true },
      { strongholdNumTF: label(''), timeTF: label(''), employNumTF: label('') },
    ),
    residueNumTF: label(''),
    btnBox: row(
      { gap: 24, align: 'start' },
      {
        refreshBox: column({ gap: 4 }, { refreshBtn: button('刷新品质'), costView: view(() => CostItemComp) }),
        startBtn: button('开始押运', { main: true }, { startRedImg: redDot() }),
      },
    ),
    descTF: label('', { w: 560, color: Look.fadedInk }),
  },
  { gap: 12 },
);

/** The goods that the guild sends next. Members who may command its convoys can ask for better ones, and send them. */
@component('GuardStartConvoyWin')
export class GuardStartConvoyWin extends GuardStartConvoyWinH {
  override regView(): void {
    const { GUARD_MODULE_INFO, GUARD_GOODS_QUALITY, GUARD_ACTIVITY_UPDATE } = GuardMsg;
    this.regViewFun(GuardModule.ins, [GUARD_MODULE_INFO, GUARD_GOODS_QUALITY, GUARD_ACTIVITY_UPDATE], this.updateView);
  }

  override onShow(): void {
    this.addClick(this.refreshBtn, refresh);
    this.addClick(this.startBtn, this.depart);
    this.updateView();
  }

  private updateView(): void {
    const { goodsLos, quality: own, canCommand, residueGuardTimes } = GuardModule.ins;
    const goods = goodsLos.find(({ quality }) => quality === own);
    const waypoints = goods?.waypoints ?? 0;
    this.gradeBox.show(
      goodsLos.map(({ quality, lowRewards }) => ({
        picture: cartPicture(quality),
        name: QualityUtil.qualityName(quality),
        quality,
        rewards: lowRewards?.list,
        isChosen: quality === own,
      })),
    );
    this.strongholdNumTF.text = `途经据点 ${waypoints}个`;
    this.timeTF.text = `耗时 ${waypoints * (Value.DEUCE_MINUTE ?? 0)}分钟`;
    this.employNumTF.text = `可雇护卫 ${goods?.bodyguardSize ?? 0}个`;
    this.residueNumTF.text = `剩余押运次数 ${residueGuardTimes}/${Value.GUARD_MAX_TIMES ?? 0}`;
    this.residueNumTF.fontColor = residueGuardTimes > 0 ? Look.jade : Look.cinnabar;
    this.btnBox.visible = canCommand;
    this.descTF.visible = !canCommand;
    this.descTF.text = permissionsDesc();
    this.startRedImg.visible = canCommand && residueGuardTimes > 0;
    if (Value.REFRESH_COST) this.costView.setCost(Value.REFRESH_COST);
    fitView(this.node);
  }

  private depart(): void {
    const { residueGuardTimes, isBestQuality } = GuardModule.ins;
    const send = () => {
      reqStartConvoy();
      this.closeSelf();
    };
    if (residueGuardTimes <= 0) App.tips.toast('已无押运次数');
    else if (isBestQuality) send();
    else
      NoRemindConfirmWin.openUIView(NoRemindType.GUARD_ESCORT, '还未达到最高品质，<br/>是否装载货物准备出发？', send);
  }
}

function refresh(): void {
  const { isBestQuality, residueGuardTimes } = GuardModule.ins;
  if (isBestQuality) App.tips.toast('已是最大品质');
  else if (residueGuardTimes <= 0) App.tips.toast('已无押运次数');
  else if (Value.REFRESH_COST?.isEnough(true) ?? true) GuardNetCmd.ins.refresh();
}
