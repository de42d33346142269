import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { showArrows } from '#features/gifts/view/pageArrows';
import { LotteryEnterScene } from '#features/lottery/recruit/hub/LotteryEnterScene';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { layerOf } from '#ui/layers/layerAbove';
import { bind, fitView } from '#ui/layout/bind';
import { button, row } from '#ui/layout/pieces';
import { DartsModule } from '../DartsModule';
import { DartsMsg } from '../DartsMsg';
import { DartsStateMgr } from '../DartsStateMgr';
import { type DartsRow, inShowOrder } from '../rows';
import { followDarts, toggleWear, upgradeOnce, wearCaption } from '../view/actions';
import { arrows } from '../view/pieces';
import { cooldownText, hitRateText, levelProgress, shownLevelRow } from '../view/shown';
import { DartsSkillTipWin } from './DartsSkillTipWin';
import { WeaponSheetWin } from './WeaponSheetWin';

const DartsDetailWinH = bind(WeaponSheetWin, {
  btnBox: row(
    { gap: 48 },
    {
      wearBtn: button('装配'),
      upgradeBtn: button('强化', { main: true }),
      gotoBtn: button('前往淬炼', { main: true }),
    },
  ),
  ...arrows({ wleft: -32, wcenterY: 0 }, { wright: -32, wcenterY: 0 }),
});

/** One weapon with what can be done with it; arrows lead through all weapons. */
@component('DartsDetailWin')
export class DartsDetailWin extends DartsDetailWinH {
  private readonly rows = inShowOrder(DartsConfigLO.getAll());
  private index = 0;
  private hasControls = true;

  override regView(): void {
    followDarts(this, this.updateView);
    this.regViewFun(DartsStateMgr.ins, DartsMsg.DARTS_DEPLOY_SELECT, this.closeSelf);
  }

  override onShow(): void {
    this.addClick(this.leftBtn, () => this.step(-1));
    this.addClick(this.rightBtn, () => this.step(1));
    this.addClick(this.skillBtn, () => this.shownRow && DartsSkillTipWin.openOn(layerOf(this), this.shownRow));
    this.addClick(this.wearBtn, () => this.weapon && toggleWear(this.weapon));
    this.addClick(this.upgradeBtn, () => this.weapon && upgradeOnce(this.weapon));
    this.addClick(this.gotoBtn, this.goToLottery);
  }

  /** Without controls it only describes, as for a reward. */
  override onRefresh(row: DartsRow | undefined, hasControls = true): void {
    this.index = Math.max(
      0,
      this.rows.findIndex(({ id }) => id === row?.id),
    );
    this.hasControls = hasControls;
    this.updateView();
  }

  getSkillGuide(): Button {
    return this.skillBtn;
  }

  private updateView(): void {
    const row = this.rows[this.index];
    if (!row) return;
    const { cooldownSeconds } = this.showWeapon(row);
    this.levelTF.text = `等级：LV.${shownLevelRow(row.id)?.level ?? 0}`;
    this.expBar.show(levelProgress(row.id));
    this.timeTF.text = cooldownText(cooldownSeconds);
    this.hitTF.text = hitRateText(row, '触发率：');

    const { weapon, hasControls } = this;
    showArrows(this, hasControls ? this.index : 0, hasControls ? this.rows.length : 0);
    this.btnBox.visible = hasControls;
    this.wearBtn.visible = !!weapon;
    this.wearBtn.text = wearCaption(row.id);
    this.upgradeBtn.visible = !!weapon && !weapon.IsMaxLevel();
    this.gotoBtn.visible = !weapon;
    fitView(this.node);
  }

  private step(by: number): void {
    this.index = (this.index + by + this.rows.length) % this.rows.length;
    this.updateView();
  }

  private goToLottery(): void {
    if (!DartsModule.ins.CheckIsOpen() || !ConditionMgr.checkConditionByUiId(UiId.WEAPON_LOTTERY)) {
      App.tips.toast('淬炼未开启');
      return;
    }
    LotteryEnterScene.openUI(UiId.WEAPON_LOTTERY);
    this.closeSelf();
  }
}
