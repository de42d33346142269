import { BattleEvent } from '#battle/view/base/BattleEvent';
import { QingGongEnterAnimTask } from '#battle/view/room/QingGongEnterAnimTask';
import { RoundBattleScene } from '#battle/view/room/RoundBattleScene';
import { TowerHud } from './TowerHud';

/** The room of a chain of duels: the winner stays, and another fighter comes running in for the loser. */
export class TeamTowerBattleScene extends RoundBattleScene {
  protected override readonly hudClass = TowerHud;

  /** The result's config holds the next duel already. */
  async next(isNewAttacker: boolean): Promise<void> {
    this.clearStage();
    const goesOn = this.begin();
    this.createActors();
    this.uiLayer?.updateRoom(this);
    this.setActive(!this.isBackOut);
    if (!this.isBackOut) {
      const newcomer = this.unitMgr.getPlayer(isNewAttacker);
      if (newcomer) QingGongEnterAnimTask.prepareOne(newcomer);
      await this.waitForPictures();
      if (!goesOn()) return;
      if (newcomer) await QingGongEnterAnimTask.runOne(newcomer);
      if (!goesOn()) return;
      this.sortChildsByY();
    }
    this.uiLayer?.upShowBtn();
    this.actionMgr.start(this.data.getReports());
    this.setSpeed();
    this.event(BattleEvent.Battle_Begin, this);
  }
}
