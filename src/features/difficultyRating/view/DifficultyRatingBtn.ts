import { component } from '#engine/scene/ClassRegistry';
import { EndlessModule } from '#features/endlessTrial/EndlessModule';
import { EndlessMsg } from '#features/endlessTrial/EndlessMsg';
import { TowerModule } from '#features/trialTower/TowerModule';
import { TowerMsg } from '#features/trialTower/TowerMsg';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { DifficultyRatingModule } from '../DifficultyRatingModule';
import { DifficultyRatingNetCmd } from '../DifficultyRatingNetCmd';
import { DifficultyRatingTips } from './DifficultyRatingTips';

const DifficultyRatingBtnH = bind(CBaseView, {
  detailBtn: button('难度', { w: 128, h: 72, size: 24, visible: false }),
});

/** Stands on a mode's screen while the mode is harder or easier than usual, and says why. */
@component('DifficultyRatingBtn')
export class DifficultyRatingBtn extends DifficultyRatingBtnH {
  /** Which mode: a row of `DifficultyRatingConfigLO`. */
  ratingType = 'DARK_SINGLE';
  /** In percent; undefined while nothing is shown. */
  private rate: number | undefined;

  override regView(): void {
    this.regViewFun(TowerModule.ins, TowerMsg.TOWER_LEVEL_UPDATE, this.check);
    this.regViewFun(EndlessModule.ins, EndlessMsg.ENDLESS_TIER_UPDATE, this.check);
    followReconnection(this, this.check);
  }

  override onShow(): void {
    this.addClick(this.detailBtn, this.openTips);
    void this.check();
  }

  override onHide(): void {
    this.rate = undefined;
  }

  private async check(): Promise<void> {
    if (!DifficultyRatingModule.ins.isOpen(this.ratingType)) {
      this.detailBtn.visible = false;
      return;
    }
    const rate = await DifficultyRatingNetCmd.ins.getRate(this.ratingType);
    if (!this.enabledInHierarchy) return;
    this.rate = rate;
    this.detailBtn.visible = rate !== 0;
  }

  private openTips(): void {
    const { rate } = this;
    if (rate !== undefined) void TipsMgr.show(this.detailBtn, DifficultyRatingTips, this.ratingType, rate);
  }
}
