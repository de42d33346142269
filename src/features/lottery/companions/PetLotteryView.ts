import { component } from '#engine/scene/ClassRegistry';
import { MonthlyCardModule } from '#features/monthlyCard/MonthlyCardModule';
import { showFigure } from '#features/pet/view/pieces';
import { SwitchStateKey, SwitchStateMgr } from '#framework/modules/SwitchStateMgr';
import { Look } from '#ui/layout/look';
import { advertisedDraw, drawOrBuy } from '../recruit/draws';
import { bestOf, oddsOf } from '../recruit/pools/LotteryPool';
import { PetLotteryMgr } from '../recruit/pools/PetLotteryMgr';
import type { DrawRow, LotteryResult } from '../recruit/records';
import { fillCards } from '../recruit/result/DrawResultScene';
import type { DrawButton } from '../recruit/view/DrawButton';
import { companionOf, nextCompanionRow, wishedCompanion } from './companionCards';
import { showCompanions } from './companionResults';
import { PetLotteryPoolOddWin } from './PetLotteryPoolOddWin';
import { PetLotteryViewH } from './PetLotteryView.h';
import { mayWish, PetLotteryWishWin } from './PetLotteryWishWin';

const LEAD_MS = 500;

/** The tab of the companions: the best of them stand under the lanterns. */
@component('PetLotteryView')
export class PetLotteryView extends PetLotteryViewH {
  override onInit(): void {
    super.onInit();
    this.addClick(this.lotteryBtn, () => drawOrBuy(nextCompanionRow(), (result, row) => this.thrill(result, row)));
    this.addClick(this.probablityBtn, () => PetLotteryPoolOddWin.openUI(this.chooseType));
    this.addClick(this.exchangeBtn, () => PetLotteryWishWin.openUI());
    for (const { titleTF } of [this.jumpSwitch, this.continueSwitch]) titleTF.fontColor = Look.paper;
  }

  override regView(): void {
    super.regView();
    this.regViewFun(SwitchStateMgr.ins, SwitchStateMgr.STATE_CHANGE, this.refresh);
    this.regViewFun(MonthlyCardModule.ins, MonthlyCardModule.UPDATE_VIEW, this.refresh);
  }

  override onUpdate(): void {
    super.onUpdate();
    const best = bestOf(oddsOf(this.chooseType), companionOf);
    fillCards([this.middleHero, this.leftHero, this.rightHero], best, (hero, { roleSkin }) => {
      showFigure(hero, roleSkin?.URL ?? '');
      hero.resumeAni();
    });
    this.rest();
  }

  getLotteryBtn(): DrawButton {
    return this.lotteryBtn;
  }

  protected override updateView(): void {
    const { pool, wishOpen } = PetLotteryMgr.ins;
    const row = nextCompanionRow();
    this.lotteryBtn.show(row, '招募', true);
    this.jumpSwitch.conditionId = row?.jumpConditionId ?? '';
    this.descHTML.text = pool.manyLotteryLo?.desc.replace('$1', `${pool.reDrawLotteryNum}`) ?? '';
    this.adBtn.setData(advertisedDraw(pool, showCompanions));
    this.exchangeBtn.visible = wishOpen;
    this.tipsBox.visible = mayWish();
    this.activedBox.visible = !mayWish();
    this.washIconImg.skin = (pool.wish && wishedCompanion(pool.wish)?.roundImg) ?? 'img_jh_icon_krz';
  }

  private get chooseType(): string {
    return PetLotteryMgr.ins.pool.manyLotteryLo?.chooseType ?? '';
  }

  private thrill(result: LotteryResult, row: DrawRow): void {
    if (!this.isSelected || SwitchStateMgr.get(SwitchStateKey.XIAKE_RECRUIT_SKIP)) {
      showCompanions(result, row);
      return;
    }
    const acts = [
      { skeleton: this.lotteryAnimation, clip: 'enter_down' },
      { skeleton: this.lotteryUpAnimation, clip: 'enter_up' },
    ];
    this.playEffect(acts, LEAD_MS, () => {
      this.rest();
      showCompanions(result, row);
    });
    this.lotteryUpAnimation.visible = true;
  }

  private rest(): void {
    this.lotteryUpAnimation.visible = false;
    this.lotteryAnimation.playAni('loop', true);
  }
}
