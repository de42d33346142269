import { component } from '#engine/scene/ClassRegistry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { bind } from '#ui/layout/bind';
import { button, view } from '#ui/layout/pieces';
import { BattleWinTemplate } from './BattleWinTemplate';
import { ResultScene, secondsToClose } from './ResultScene';

const BattleVictorySceneH = bind(ResultScene, {
  templateView: view(() => BattleWinTemplate, { x: 0, y: 48 }),
  nextBtn: button('下一关', { main: true, x: 0, y: -424, w: 280, h: 88 }),
});

/** Shows a victory. If the mode allows it, a countdown leads to the next level. */
@component('BattleVictoryScene')
export class BattleVictoryScene extends BattleVictorySceneH {
  protected readonly secondsToNext: (second: number) => string = (second) => `倒计时：${second}`;
  private _isAutoNext = false;

  override onRefresh(): void {
    const { config } = this;
    if (!config) return;
    this.addClick(this.nextBtn, this.goOn);
    this.templateView.setData(config);
    this.nextAttack(false);
    const row = config.battleSettingLO;
    if (!row || !ConditionMgr.checkCondition(row.autoAttackId)) return;
    config.isCanNext?.((canGoOn) => this.config === config && this.nextAttack(canGoOn));
  }

  private nextAttack(canGoOn: boolean): void {
    const closesItself = this.config?.autoClose();
    this.nextBtn.visible = this._isAutoNext = canGoOn;
    if (!canGoOn && !closesItself) return;
    this.countDown(closesItself ? secondsToClose : this.secondsToNext, () => this.goOn());
  }

  private goOn(): void {
    if (this._isAutoNext) this.config?.attackNext?.();
    this.closeSelf();
  }
}
