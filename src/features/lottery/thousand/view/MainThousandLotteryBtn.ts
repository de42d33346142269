import { HangModule } from '#battle/modes/hang/HangModule';
import { HangMsg } from '#battle/modes/hang/HangMsg';
import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { caption, medallion, ROUND_BUTTON } from '#main/buttons/pieces';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { functionTitle } from '#model/gainWay/functionTitle';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button } from '#ui/layout/pieces';
import { ThousandLotteryParser } from '../ThousandLotteryParser';

const MainThousandLotteryBtnH = bind(
  CBaseView,
  {
    lotteryBtn: button(
      '',
      { skin: '', ...ROUND_BUTTON, x: 0, y: 0 },
      { iconImg: medallion('menu_card-draw'), lotteryTF: caption() },
    ),
  },
  ROUND_BUTTON,
);

/** The way to the thousand draws from the main scene, beside the boss that earns them. Its dot is in the drawer. */
@component('MainThousandLotteryBtn')
export class MainThousandLotteryBtn extends MainThousandLotteryBtnH {
  override regView(): void {
    watchActivities(this, this.onUpdate);
    // The battles that level the player up are fought on the main scene itself.
    this.regViewFun(HangModule.ins, HangMsg.ATTACK_END, this.onUpdate);
  }

  override onShow(): void {
    this.addClick(this.lotteryBtn, () => MainUIMgr.ins.openFun(UiId.THOUSAND_LOTTERY));
    this.onUpdate();
  }

  onSceneVisible(): void {
    this.onUpdate();
  }

  private onUpdate(): void {
    this.visible = ConditionMgr.checkConditionByUiId(UiId.THOUSAND_LOTTERY_MAIN) && !!ThousandLotteryParser.entered();
    if (this.visible) this.lotteryTF.text = functionTitle(UiId.THOUSAND_LOTTERY_MAIN);
  }
}
