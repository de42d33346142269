import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { DarkSingleModuleIdx as Idx } from '#net/protocol/DarkSingleModuleIdx';
import type { DarkSingleCommands } from './records';

/** The requests of the dark dungeon. */
export class DarkSingleFacade extends BaseNetModule<DarkSingleCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly enterLock = new RequestLock();
  readonly videoLock = new RequestLock();

  readonly netInfo = this.commandWithReply(Idx.INFO);
  readonly netAttack = this.commandWithReply(Idx.ATTACK, ['singleId', 'times', 'costIds'], this.enterLock);
  readonly netDailyDraw = this.commandWithReply(Idx.DAILY_DRAW, [], new RequestLock());
  readonly netDrawAdvertisement = this.commandWithReply(Idx.ADVERTISEMENT, [], this.videoLock);
  readonly netEnter = this.commandWithReply(Idx.ENTER, ['singleId', 'times', 'costIds'], this.enterLock);
  readonly netKillMonster = this.commandWithReply(Idx.KILL_MONSTER, ['elite']);
  readonly netFinishWave = this.commandWithReply(Idx.FINISH_WAVE, ['finish']);
  readonly netChoiceMap = this.commandWithReply(Idx.CHOICE_MAP, ['index'], new RequestLock());
  readonly netFinish = this.commandWithReply(Idx.FINISH);
  readonly netRefreshBoss = this.commandWithReply(Idx.REFRESH_BOSS);
}
