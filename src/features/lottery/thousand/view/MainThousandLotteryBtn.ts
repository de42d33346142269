import { HangModule } from '#battle/modes/hang/HangModule';
import { HangMsg } from '#battle/modes/hang/HangMsg';
import { medalButton } from '#battle/view/results/view/pieces';
import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { passesSetting } from '#features/gifts/passesSetting';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { functionTitle } from '#model/gainWay/functionTitle';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { ThousandLotteryParser } from '../ThousandLotteryParser';

const MainThousandLotteryBtnH = bind(
  CBaseView,
  {
    lotteryBtn: medalButton('card-draw', '千抽', { x: 0, y: 4 }),
    redView: redPoint(UiId.THOUSAND_LOTTERY, { wtop: 0, wright: 0 }),
  },
  { w: 96, h: 96 },
);

/** The way to the thousand draws from the main scene, beside the boss that earns them. */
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
    this.visible = passesSetting(UiId.THOUSAND_LOTTERY_MAIN) && !!ThousandLotteryParser.entered();
    if (this.visible) this.lotteryBtn.text = functionTitle(UiId.THOUSAND_LOTTERY_MAIN);
  }
}
