import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import type { RankEntry } from '#features/ranking/records';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { withIds } from '#framework/tally';
import { nextMidnight } from '#framework/time/midnights';
import { Schedule } from '#framework/time/Schedule';
import { UiId } from '#framework/UiId';
import { Thresholds } from '#model/claim/Thresholds';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { isFunctionOpen } from '#model/isFunctionOpen';
import { keepRedPoints } from '#model/keepRedPoints';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { CorpsSceretModuleIdx } from '#net/protocol/CorpsSceretModuleIdx';
import { CorpsSceretConfigValueLO as Values } from '#tables/guildSecret/CorpsSceretConfigValueLO';
import { CorpsSceretRewardConfigLO } from '#tables/guildSecret/CorpsSceretRewardConfigLO';
import { CorpsJobType } from '../CorpsJobType';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { percentOf } from '../percentOf';
import { CorpsSceretNetCmd } from './CorpsSceretNetCmd';
import { CorpsSecretMsg } from './CorpsSecretMsg';
import type { SecretHealth, SecretInfo, SecretRankItem, SecretVerdict } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    CorpsSceretModule: CorpsSceretModule;
  }
}

/** The attacks of a day, without those that are bought. */
export const DAILY_ATTACKS = 5;
const DAILY_PURCHASES = 5;
const USUAL_OPENINGS = 2;
const OFFICERS: readonly string[] = [CorpsJobType.CHIEF.name, CorpsJobType.VICE_CHIEF.name];

/** The boss that the guild's officers wake, and that all members may fight until midnight. */
@MVCRegister('CorpsSceretModule')
export class CorpsSceretModule extends BaseModule {
  declare static readonly ins: CorpsSceretModule;
  static override readonly moduleId = CorpsSceretModuleIdx.MODULE;

  info: SecretInfo = {};
  /** Chests for what is gone of the boss's life, in percent. */
  readonly stages = new Thresholds({
    rows: () => this.stageCondition,
    needOf: ({ percent }) => percent,
    value: () => this.damagePercent,
    drawn: () => this.info.drawSegRewards,
  });

  override onInit(info: SecretInfo = {}): void {
    this.sendGetSecretInfo(info);
  }

  override onEnterGame(): void {
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_JOIN, this.load);
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_EXIT, this.forgetGuild);
    ConditionMgr.regViewFunByUiSettingId(UiId.CORPS_SECRET, this, this.load);
    keepRedPoints(UiId.CORPS_SECRET, [this, CorpsModule.ins], {
      [UiId.CORPS_SECRET]: () => this.isBossAlive && (this.restAttackTime > 0 || this.stages.due.length > 0),
    });
  }

  /** The boss sleeps again, and nothing of the new day is counted yet. */
  override onZeroHour(): void {
    this.load();
  }

  load(): void {
    if (CorpsModule.ins.hasCrops && isFunctionOpen(UiId.CORPS_SECRET)) CorpsSceretNetCmd.ins.getInfo();
  }

  get isOfficer(): boolean {
    return OFFICERS.includes(CorpsModule.ins.myJob);
  }

  get hasBoss(): boolean {
    return !!this.info.baseId;
  }

  get isBossAlive(): boolean {
    return this.hasBoss && (this.info.currentHp ?? 0) > 0;
  }

  get damagePercent(): number {
    const { currentHp = 0, totalHp = 0 } = this.info;
    return this.hasBoss && totalHp > 0 ? Math.floor(percentOf((totalHp - currentHp) / totalHp)) : 0;
  }

  get restAttackTime(): number {
    return DAILY_ATTACKS + (this.info.buyTimes ?? 0) - (this.info.attackTimes ?? 0);
  }

  get restBuyTime(): number {
    return DAILY_PURCHASES - (this.info.buyTimes ?? 0);
  }

  /** How often the guild may still wake the boss today. */
  get openingsLeft(): number {
    return (Values.DAILY_OPEN_TIMES || USUAL_OPENINGS) - (this.info.dailyOpenTimes ?? 0);
  }

  /** Whether the boss can be woken at this hour: then the hours end before the next ones begin. */
  get isInTime(): boolean {
    return Schedule.next(Values.OPEN_SCERET_END_CRON) <= Schedule.next(Values.OPEN_SCERET_START_CRON);
  }

  /** Whether the boss is awake, or can still be woken today. A challenge that is left at midnight is lost. */
  get canFightToday(): boolean {
    const lastHour = Schedule.next(Values.OPEN_SCERET_END_CRON);
    return this.isBossAlive || (this.openingsLeft > 0 && lastHour < nextMidnight());
  }

  get showText(): string {
    return Values.CORPS_SECRET_SHOW || '手动开启时间为每日00:10~23：00之间';
  }

  /** The row of the boss that is awake, else of the weakest. */
  get row() {
    const { baseId, level } = this.info;
    return CorpsSceretRewardConfigLO.getMulti(['bossId', 'level'], [baseId || 1, (baseId && level) || 1])[0];
  }

  get stageCondition(): { id: number; percent: number }[] {
    const conditions = CorpsSceretRewardConfigLO.getMulti(['bossId', 'level'], [1, 1])[0]?.segRewardCondition;
    const rows = (conditions?.keys ?? []).map((id) => ({ id: Number(id), percent: conditions?.get(id) ?? 0 }));
    return rows.sort((a, b) => a.id - b.id);
  }

  /** The damage of each member, the most first. */
  get rankList(): RankEntry[] {
    return rankedByDamage(this.info.rankItems ?? []);
  }

  /** An empty answer tells nothing new. */
  sendGetSecretInfo(info: SecretInfo | null): void {
    if (info) this.info = info;
    this.updateModel(CorpsSecretMsg.INFO_UPDATE);
  }

  pushBossHp(health: SecretHealth): void {
    const wasAlive = this.isBossAlive;
    Object.assign(this.info, health);
    this.updateModel(CorpsSecretMsg.HEALTH_UPDATE);
    if (wasAlive && !this.isBossAlive) this.load();
  }

  /** The server counts: it is asked when the battle is over. */
  sendAttackSecretBoss(battleInitInfo: BattleInitInfo): void {
    BattleRoomMgr.ins.enter(battleInitInfo, (_isWin, verdict?: SecretVerdict | null) => {
      if (verdict?.killRewardResult) RewardModel.ins.writeIn(verdict.killRewardResult, RewardWriteMode.TIPS);
      this.load();
    });
  }

  sendDrawSecretReward(boxId: number): void {
    this.info.drawSegRewards = withIds(this.info.drawSegRewards ?? [], boxId).map(Number);
    this.updateModel(CorpsSecretMsg.HEALTH_UPDATE);
  }

  sendBuyAttackPoint(times: number): void {
    this.info.buyTimes = (this.info.buyTimes ?? 0) + times;
    this.updateModel(CorpsSecretMsg.INFO_UPDATE);
  }

  /** Drops what belongs to the guild. The player's own counts hold in any guild. */
  private forgetGuild(): void {
    const { attackTimes = 0, buyTimes = 0 } = this.info;
    this.sendGetSecretInfo({ attackTimes, buyTimes });
  }
}

/** Equal damage keeps the server's order. */
function rankedByDamage(items: readonly SecretRankItem[]): RankEntry[] {
  return [...items]
    .map(({ damage: value = 0, ...entry }) => ({ ...entry, value }))
    .sort((a, b) => b.value - a.value)
    .map((entry, index) => ({ ...entry, rank: index + 1 }));
}
