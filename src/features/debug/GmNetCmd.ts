import { HangModule } from '#battle/modes/hang/HangModule';
import type { BattleInfo } from '#battle/view/room/BattleReport';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { App } from '#framework/App';
import { HOUR_MS } from '#framework/core/durations';
import { hostSources } from '#framework/core/hostSources';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { reloadGame } from '#framework/device/reloadGame';
import { Fs } from '#framework/native/Fs';
import type { Id } from '#framework/requests/Commands';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { offered } from '#model/lateModel';
import { AutoRewardMgr } from '#model/reward/AutoRewardMgr';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { GmModuleIdx } from '#net/protocol/GmModuleIdx';
import { GmFacade } from './GmFacade';

declare module '#model/lateModel' {
  interface Managers {
    GmNetCmd: GmNetCmd;
  }
}

const RECORD_LIFE_MS = 2 * HOUR_MS;

/**
 * Commands of the game masters, for testing; the server decides whether it obeys. A negative code has been
 * shown to the player already.
 */
@offered('GmNetCmd')
@SingletonM
export class GmNetCmd extends GmFacade {
  declare static readonly ins: GmNetCmd;

  /** What was gained lately: amounts by reward type, by the server's reason, by code. */
  recordType2Reason2Code2Amount: Record<string, Record<string, Record<string, number>>> = {};
  private preTime = hostSources.now();

  constructor() {
    super();
    this.timer.loop(HOUR_MS, this, this.forgetOldRecord);
    const rewards = RewardModel.ins;
    AutoRewardMgr.init(this.rewardRecord.bind(this), rewards.outPack.bind(rewards));
  }

  /** Grants a reward; a negative amount takes it away. */
  reward(type: string, code: number, amount: number, content: unknown = null): void {
    if (amount < 0) {
      this.netCost(type, code, -amount, content, () => App.tips.toast('扣费成功'));
    } else if (amount > 0) {
      this.netReward(type, code, amount, content, (rewards) => {
        RewardModel.ins.writeIn(rewards);
        App.tips.toast('奖励已领取');
      });
    }
  }

  cost(type: string, code: number, amount: number, content: unknown = null): void {
    this.netCost(type, code, amount, content);
  }

  /** Sends a mail to every player of the server. */
  sendServerEmail(title: string, content: string, senderId: number, seconds: number, rewards: string | null): void {
    this.netSendServerEmail(title, content, senderId, seconds, rewards);
  }

  sendSystemEmail(title: string, content: string, seconds: number, senderId: number, rewards: string | null): void {
    this.netSendSystemEmail(title, content, seconds, senderId, rewards);
  }

  updatePlayerLv(lv: number): void {
    this.netUpdatePlayerLv(lv);
  }

  lockTime(): void {
    this.netLockTime(() => App.tips.toast('锁定时间成功'));
  }

  addWindowsSystemSeconds(seconds: number | string): void {
    this.netAddWindowsSystemSeconds(seconds);
  }

  /** Lets the server read its tables again. */
  reload(): void {
    this.netReload((text) => {
      if (text) App.tips.toast(text);
      App.tips.alert(text || 'reload成功');
    });
  }

  copyAccount(amount: number): void {
    this.netCopyAccount(amount, async (content) => {
      const text = JSON.stringify(content);
      App.log.log(text);
      App.tips.toast((await Fs.copyString(text)) ? '复制成功到剪切板~' : '没能复制，内容见日志');
    });
  }

  resetOpenTime(openTime: number | string): void {
    this.netResetOpenTime(openTime);
  }

  finishCharge(orderId: Id): void {
    this.netFinishCharge(orderId, () => App.tips.toast('模拟完成充值！！！'));
  }

  monster2monster(monsterA: number, monsterB: number): void {
    this.netMonster2monster(monsterA, monsterB, enterBattle);
  }

  pveMonster(monsterId: number): void {
    this.netPveMonster(monsterId, enterBattle);
  }

  getPlayerValues(handler: (values: unknown) => void): void {
    this.netGetPlayerValues(null, handler);
  }

  finishTrunkTask(taskId: Id): void {
    this.netFinishTrunkTask(taskId, () => {
      App.tips.alert('跳过任务完毕，请F5刷新游戏', '', reloadGame);
      App.tips.toast('跳过任务完成');
    });
  }

  skillTest(param: unknown): void {
    this.netSkillTest(param);
  }

  getEquipUpFight(): void {
    this.netGetEquipUpFight();
  }

  /** From then on every condition holds, except those of the highest levels. */
  openCommandCheck(): void {
    if (ConditionMgr.skipCondition) {
      App.tips.toast('已经跳过检验了');
      return;
    }
    this.netGmJumpVerify(() => {
      ConditionMgr.skipCondition = true;
      App.tips.toast('跳过检验');
      ConditionMgr.unRegViewFunByUiSettingAll();
      ConditionMgr.unRegViewFunByConIdALL();
    });
  }

  gmJumpVerify(): void {
    this.netGmJumpVerify();
  }

  testCrossZone(): void {
    this.netTestCrossZone();
  }

  upBoundary(level: number | null = null): void {
    this.netUpBoundary(level);
  }

  startKingBattle(): void {
    this.netStartKingBattle();
  }

  kingBattlePhaseHandler(phase: number): void {
    this.netKingBattlePhaseHandler(phase);
  }

  addKingBattlePeoples(): void {
    this.netAddKingBattlePeoples();
  }

  startSeekWay(): void {
    this.netStartSeekWay();
  }

  challengeGroupArena(): void {
    this.netChallengeGroupArena();
  }

  killIdleMonster(amount: number): void {
    this.netKillIdleMonster(amount);
  }

  darkSingleJumpLevel(level: number): void {
    this.netDarkSingleJumpLevel(level, () => App.tips.toast('暗能副本关卡跳过成功'));
  }

  jumpHangLevel(settingId: number): void {
    this.netJumpHangLevel(settingId, (code) => {
      if (code === 0) HangModule.ins.onInit({ ...HangModule.ins.vo, blocksId: settingId });
    });
  }

  /** Writes what client and server think was gained lately into the log. */
  logRewardRecord(): void {
    this.netViewProduceRecord((content) => {
      App.log.log(`客户端2小时内奖励记录\n${JSON.stringify(this.recordType2Reason2Code2Amount)}`);
      App.log.log(`服务端奖励记录\n${JSON.stringify(content)}`);
      App.tips.toast('奖励记录见日志');
    });
  }

  /** Rewards and costs in it have been written already. */
  @PushNetCmd(GmModuleIdx.PUSH_OTHER_MODULE_OBJ)
  pushPushOtherModuleOjb(): void {}

  @PushNetCmd(GmModuleIdx.PUSH_ERROR_MSG)
  pushPushErrorMsg(message: unknown): void {
    App.log.error('服务器推送错误信息:', message);
  }

  private rewardRecord(reward: RewardRecord): void {
    const { type, source = '', code, amount } = reward;
    this.recordType2Reason2Code2Amount[type] ??= {};
    const bySource = this.recordType2Reason2Code2Amount[type];
    bySource[source] ??= {};
    const byCode = bySource[source];
    byCode[code] = (byCode[code] ?? 0) + amount;
    RewardModel.ins.inPack(reward);
  }

  private forgetOldRecord(): void {
    const now = hostSources.now();
    if (now - this.preTime <= RECORD_LIFE_MS) return;
    this.preTime = now;
    this.recordType2Reason2Code2Amount = {};
  }
}

/** The server shall not hear of the result. */
function enterBattle(info: BattleInfo): void {
  const param = BattleRoomMgr.ins.enter(info);
  if (param) param.isServerCheck = false;
}
