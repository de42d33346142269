import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { DarkSingleModuleIdx as Idx } from '#net/protocol/DarkSingleModuleIdx';
import type { DarkSingleCommands } from './records';

/** The requests of the dark dungeon. */
export class DarkSingleFacade extends BaseNetModule<DarkSingleCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly enterLock = new RequestLock();
  readonly videoLock = new RequestLock();

  readonly netInfo = this.question(Idx.INFO);
  readonly netAttack = this.command(Idx.ATTACK, ['singleId', 'times', 'costIds'], this.enterLock);
  readonly netDailyDraw = this.command(Idx.DAILY_DRAW, [], new RequestLock());
  readonly netDrawAdvertisement = this.command(Idx.ADVERTISEMENT, [], this.videoLock);
  readonly netEnter = this.command(Idx.ENTER, ['singleId', 'times', 'costIds'], this.enterLock);
  readonly netKillMonster = this.command(Idx.KILL_MONSTER, ['elite']);
  readonly netFinishWave = this.command(Idx.FINISH_WAVE, ['finish']);
  readonly netChoiceMap = this.command(Idx.CHOICE_MAP, ['index'], new RequestLock());
  readonly netFinish = this.command(Idx.FINISH);
  readonly netRefreshBoss = this.command(Idx.REFRESH_BOSS);
}
