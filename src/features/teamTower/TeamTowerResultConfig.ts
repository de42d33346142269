import { CommonResultConfig } from '#battle/view/results/CommonResultConfig';
import { type BattleReport, unpackReport } from '#battle/view/room/BattleReport';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { isOwnFighter } from '#battle/view/room/isOwnFighter';
import { TeamNetCmd } from '#features/team/TeamNetCmd';
import { App } from '#framework/App';
import { TeamTowerBattleScene } from './battle/TeamTowerBattleScene';
import { TeamTowerModule, type TowerFight } from './TeamTowerModule';
import { TeamTowerNetCmd } from './TeamTowerNetCmd';
import { TeamDungeonScene } from './view/TeamDungeonScene';
import { TeamTowerFailWin, TeamTowerResultWin } from './view/TeamTowerResultWin';

/** After a duel the next one is shown in the same room; the last one ends with what the whole team has reached. */
export class TeamTowerResultConfig extends CommonResultConfig {
  private goesOn = false;

  constructor() {
    super(TeamDungeonScene);
  }

  get fight(): TowerFight | undefined {
    return this.aditionData;
  }

  /** Whether the level was won, whoever has won the last duel. */
  override get isWin(): boolean {
    return this.fight ? !!this.fight.result.win : super.isWin;
  }

  /** The player's own last duel, or else the last of all. */
  override get countedReport(): BattleReport | null {
    const duels = this.fight?.result.battleReports ?? [];
    const own = duels.filter(({ battleInitInfo }) => isOwnFighter(battleInitInfo.attackerVo)).at(-1);
    return own ? unpackReport({ ...own, allReports: null }) : this.reprot;
  }

  override isCanNext(answer: (canGoOn: boolean) => void): void {
    const { team, canChallenge, isPass } = TeamTowerModule.ins;
    answer(!!team?.isCaptain && canChallenge && !isPass);
  }

  /** The result closes right after this. */
  override attackNext(): void {
    this.goesOn = true;
  }

  /** The captain's end is that of all members. They are told before the next challenge, or it would end that one. */
  override closeResult(isReset?: boolean): void {
    const { team, teamType } = TeamTowerModule.ins;
    if (team?.isCaptain) TeamNetCmd.ins.netPlayFinish(teamType);
    if (this.goesOn) TeamTowerNetCmd.ins.challenge();
    this.goesOn = false;
    super.closeResult(isReset);
  }

  protected override openResult(isWin: boolean): void {
    if (this.showNext()) return;
    if (this.param?.isBackOut) this.closeResult();
    else if (isWin) TeamTowerResultWin.openUI(this);
    else TeamTowerFailWin.openUI(this);
  }

  private showNext(): boolean {
    const report = this.fight?.later.shift();
    const room = BattleRoomMgr.ins.getBattleRoom(this.battleType);
    if (!report || !(room instanceof TeamTowerBattleScene)) return false;
    const isAttackerBeaten = !super.isWin;
    try {
      this.reprot = unpackReport(report);
    } catch (error) {
      App.log.warn('战报已损坏', error);
      return this.showNext();
    }
    void room.next(isAttackerBeaten);
    return true;
  }
}
