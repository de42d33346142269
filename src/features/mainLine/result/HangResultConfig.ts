import { HangModule } from '#battle/modes/hang/HangModule';
import { ContinueAttackResultConfig } from '#battle/view/results/ContinueAttackResultConfig';
import { AutoBattleResultWin } from '#battle/view/results/view/AutoBattleResultWin';
import { BattleFailScene } from '#battle/view/results/view/BattleFailScene';
import { MainUIMgr } from '#framework/MainUIMgr';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { HangAutoBossMgr } from '../HangAutoBossMgr';
import { HangBattleEffVictoryScene } from './HangBattleEffVictoryScene';

/** What follows the battle against a boss of the main line. */
export class HangResultConfig extends ContinueAttackResultConfig {
  override autoClose(): boolean {
    return true;
  }

  /** The furthest block that is passed. The model hears of a win only when its result has closed. */
  getTitleTF(): string {
    const block = HangBlocksSettingLO.get(this.isWin ? this.aditionData : HangModule.ins.blocksId);
    return block ? `第${block.chapter}章${block.lvName}关` : '自动战斗';
  }

  gotoBtnTF(): string {
    return '挂机';
  }

  gotoBtnFunc(): void {
    MainUIMgr.ins.closeAllWinReturnToMainScene();
  }

  protected checkContinue(answer: (canGoOn: boolean) => void): void {
    answer(HangAutoBossMgr.ins.checkContinue());
  }

  /** The next boss has its waves before it, so the room is not kept for it. */
  protected attackBoss(): void {
    this.closeResult();
    HangAutoBossMgr.ins.onSeriesCut = () => this.openSummaryAlone();
    HangAutoBossMgr.ins.AttackBoss();
  }

  protected override openResult(isWin: boolean): void {
    const room = this.findRoom();
    const { auto } = HangAutoBossMgr.ins;
    HangAutoBossMgr.ins.onSeriesCut = null;
    if (this.moduleObj) this.moduleObj.autoToNext = false;
    this.gather(this.moduleObj?.rewardResult);
    if (auto && isWin && room?.isBackOut) {
      room.data.end();
      this.checkContinue((canGoOn) => (canGoOn ? this.attackBoss() : this.openSummary()));
    } else if (room && (auto || room.isBackOut)) this.openSummary();
    else if (isWin) HangBattleEffVictoryScene.openUI(this);
    else BattleFailScene.openUI(this);
  }

  protected override openSummary(): void {
    super.openSummary();
    HangAutoBossMgr.ins.setAuto(false);
  }

  /** With a result of its own, whose closing ends no battle: a challenge may be on its way already. */
  private openSummaryAlone(): void {
    const summary = new HangResultConfig();
    summary.gather(this.takeGathered());
    AutoBattleResultWin.openUI(summary);
  }
}
