import type { BattleComplete } from '#battle/view/room/BattleReport';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { ChatModule } from '#features/chat/ChatModule';
import type { ChatSpar } from '#features/chat/ChatReg';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import type { AnswerOf, Id } from '#framework/requests/Commands';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { SparModuleIdx as Idx } from '#net/protocol/SparModuleIdx';
import { SparValueConfigLO as Value } from '#tables/spar/SparValueConfigLO';
import type { SparCommands, SparInfo } from './records';
import { SparNetCmd } from './SparNetCmd';

declare module '#framework/modules/Modules' {
  interface Modules {
    SparModule: SparModule;
  }
}

/** Friendly duels between players, whose cards travel through the chat. */
@MVCRegister('SparModule')
export class SparModule extends BaseModule implements ChatSpar {
  declare static readonly ins: SparModule;
  static override readonly moduleId = Idx.MODULE;
  /** What waits for the player has changed. */
  static readonly DRAW_REWARD = 'SPAR_DRAW_REWARD';
  /** An invitation has become a finished spar. */
  static readonly UPDATE_INFO = 'SPAR_UPDATE_INFO';

  private info: SparInfo = {};

  override onInit(info?: SparInfo): void {
    this.info = info ?? {};
    this.updateModel(SparModule.DRAW_REWARD);
  }

  override onZeroHour(): void {
    this.info.dailyDrawTimes = 0;
    this.updateModel(SparModule.DRAW_REWARD);
  }

  get channelId(): number {
    return Value.CHANNEL_ID;
  }

  /** How many more spars pay today. */
  get reminSparDailyDrawTimes(): number {
    return Value.SPAR_DAILY_LIMIT_TIME - (this.info.dailyDrawTimes ?? 0);
  }

  /** The time from which on the player may invite again. */
  get initiateTime(): number {
    const { initiateTime } = this.info;
    return initiateTime ? initiateTime + 1000 * Value.CD_TIME_SECONDS : 0;
  }

  /** True if no reward waits for this sparring, because it was claimed or there was none. */
  isDrawed(sparId: Id): boolean {
    return !this.info.rewardMap?.[sparId];
  }

  reqInitiateSpar(): void {
    const wait = this.initiateTime - TimerMgr.time;
    if (MartialArtsModule.ins.cards.length === 0) App.tips.toast('当前没有功法可讨教');
    else if (wait > 0) App.tips.toast(`${DateUtil.chineseCountDown(wait)}后可操作`);
    else SparNetCmd.ins.initiateSpar();
  }

  onSparFinish(): void {
    this.updateModel(SparModule.UPDATE_INFO);
  }

  updateInitiateSpar(): void {
    this.info.initiateTime = TimerMgr.time;
  }

  /** The server has decided the battle and paid; the reward counts as drawn when the player has seen it. */
  onSparStart(sparId: Id, { battleReport, rewardResults }: AnswerOf<SparCommands[typeof Idx.SPAR]>): void {
    const onOver: BattleComplete = (_isWin, _verdict, _isUnjudged, isCounted) => {
      this.onDrawSparReward(sparId, isCounted);
      ChatModule.ins.updateSparChatDataState(sparId);
    };
    BattleRoomMgr.ins.enter(battleReport, onOver, { rews: rewardResults });
  }

  updateFinishSpar(sparId: Id): void {
    this.info.rewardMap = { ...this.info.rewardMap, [sparId]: true };
    ChatModule.ins.updateSparChatDataState(sparId);
    this.updateModel(SparModule.DRAW_REWARD);
  }

  onDrawSparReward(sparId: Id, isCounted = false): void {
    const { [sparId]: _, ...waiting } = this.info.rewardMap ?? {};
    this.info.rewardMap = waiting;
    if (!isCounted) this.info.dailyDrawTimes = (this.info.dailyDrawTimes ?? 0) + 1;
    this.updateModel(SparModule.DRAW_REWARD);
  }
}
