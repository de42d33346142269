import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { TeamTowerModuleIdx as Idx } from '#net/protocol/TeamTowerModuleIdx';
import type { TeamTowerCommands } from './records';

/** The requests of the team tower. */
export class TeamTowerFacade extends BaseNetModule<TeamTowerCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** The reply only says that the battle comes: its push opens the lock. */
  protected readonly challengeLock = new BattleLock(BattleType.TEAM_TOWER.name);
  private readonly drawLock = new RequestLock();

  readonly netInfo = this.question(Idx.INFO);
  readonly netCreateTeam = this.command(Idx.CREATE_TEAM, ['teamName', 'configId'], new RequestLock());
  readonly netChallenge = this.command(Idx.CHALLENGE, [], this.challengeLock);
  readonly netDrawReward = this.command(Idx.DRAW_REWARD, ['configIds'], this.drawLock);
  readonly netDrawServiceReward = this.command(Idx.DRAW_SERVICE_REWARD, ['configIds'], this.drawLock);
  readonly netDrawTaskReward = this.command(Idx.DRAW_TASK_REWARD, ['configIds'], this.drawLock);
  readonly netShowServicePassPlayer = this.command(Idx.SHOW_SERVICE_PASS_PLAYER);
  readonly netMartialArtsShow = this.command(Idx.MARTIALARTS_SHOW);
  readonly netDeploy = this.command(Idx.DEPLOY, ['params'], new RequestLock());
}
