import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { App } from '#framework/App';
import { MINUTE_MS } from '#framework/core/durations';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { BaseModule } from '#framework/modules/BaseModule';
import { withIds } from '#framework/tally';
import { DateUtil } from '#framework/time/DateUtil';
import { openingOf, PhaseClock } from '#framework/time/PhaseClock';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { Thresholds } from '#model/claim/Thresholds';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import { PlayerModule } from '#model/player/PlayerModule';
import type { CostSOs } from '#model/reward/CostSOs';
import { CorpsBossModuleIdx } from '#net/protocol/CorpsBossModuleIdx';
import { CorpsBossAchieveConfigLO } from '#tables/guildBoss/CorpsBossAchieveConfigLO';
import { CorpsBossAssistFightConfigLO } from '#tables/guildBoss/CorpsBossAssistFightConfigLO';
import { CorpsBossConfigLO } from '#tables/guildBoss/CorpsBossConfigLO';
import { CorpsBossValueConfigLO as Values } from '#tables/guildBoss/CorpsBossValueConfigLO';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { CorpsBossMsg } from './CorpsBossMsg';
import { CorpsBossNetCmd } from './CorpsBossNetCmd';
import type { BossChallenge, BossHealth, BossRecord, CorpsBossInfo } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    CorpsBossModule: CorpsBossModule;
  }
}

/** While others fight, chests and places are asked for once in this time. */
const PAUSE_MS = 2000;

/** Counts of nothing may be left out of the server's record. */
const NOTHING_YET = { challengeTimes: 0, assistFightTimes: 0, buffTimes: 0, assistFightEndTime: 0, damage: 0 };

const opening = () => openingOf(Values.START_CRON, Values.DURATION_MINUTE * MINUTE_MS);

/** The guild's boss: it comes at certain hours, and all members wear it down together. */
@MVCRegister('CorpsBossModule')
export class CorpsBossModule extends BaseModule {
  declare static readonly ins: CorpsBossModule;
  static override readonly moduleId = CorpsBossModuleIdx.MODULE;

  /** Absent until the server has told, and without a guild. */
  info: CorpsBossInfo | undefined;
  /** The damage of each member, the most first. */
  records: readonly BossRecord[] = [];
  readonly achievements = new Thresholds({
    rows: () => CorpsBossAchieveConfigLO.getAll(),
    needOf: ({ id }) => id,
    value: () => this.info?.damage,
    drawn: () => this.info?.drewAchieveIds,
  });
  private readonly hours = new PhaseClock(
    () => {
      const { from, to } = opening();
      return [
        { name: 'away', from: 0 },
        { name: 'here', from },
        { name: 'away', from: to },
      ];
    },
    () => {
      this.updateModel(CorpsBossMsg.INFO_UPDATE);
      this.load();
    },
  );
  private isReloading = false;

  override onInit(): void {
    this.forgetGuild();
  }

  override onEnterGame(): void {
    this.hours.update();
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_JOIN, this.load);
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_EXIT, this.forgetGuild);
    ConditionMgr.regViewFunByUiSettingId(UiId.CORPS_BOSS, this, this.load);
    keepRedPoints(UiId.CORPS_BOSS, [this, CorpsModule.ins], {
      [UiId.CORPS_BOSS]: () => this.checkIsOpen() && (this.rewardRed || this.challengesLeft > 0),
    });
  }

  /** The counts of the new day come with the record. */
  override onZeroHour(): void {
    this.load();
  }

  checkIsOpen(showTips = false): boolean {
    if (!CorpsModule.ins.hasCrops) {
      if (showTips) App.tips.toast('请先加入公会');
      return false;
    }
    if (!this.isAllowed(showTips)) return false;
    const { isOpen, from } = opening();
    if (!isOpen && showTips) App.tips.toast(`${DateUtil.chineseCountDown(from - TimerMgr.time)}后开启`);
    return isOpen;
  }

  /** When the boss goes, or comes; 0 when it never does. */
  get endTime(): number {
    return this.isAllowed() ? this.hours.endTime : 0;
  }

  get row() {
    return CorpsBossConfigLO.get(this.info?.bossId ?? 0);
  }

  /** 0 before the server has told. */
  get challengesLeft(): number {
    return this.info ? Math.max(0, Values.MAX_CHALLENGE_TIMES - this.info.challengeTimes) : 0;
  }

  get boxCount(): number {
    return Object.values(this.info?.boxInfo?.box ?? {}).reduce((sum, count) => sum + count, 0);
  }

  get rewardRed(): boolean {
    return this.boxCount > 0 || !!this.info?.boxInfo?.challengeRewards?.length;
  }

  /** Whether the boss has fallen, and the player has taken what it left. */
  checkBoxRewIsDraw(bossId: number): boolean {
    const { info } = this;
    return !!info && bossId < info.bossId && !info.boxInfo?.box?.[bossId];
  }

  /** By which share the damage of all members is raised now. */
  get inspiration(): number {
    const { assistFightEndTime = 0, buffTimes = 0 } = this.info ?? {};
    return assistFightEndTime > TimerMgr.time ? buffTimes * Values.ADDITION : 0;
  }

  get inspirationPrice(): CostSOs | undefined {
    const row = CorpsBossAssistFightConfigLO.get(this.nextInspiration) ?? CorpsBossAssistFightConfigLO.getLast();
    return row?.costItems;
  }

  get nextInspiration(): number {
    return (this.info?.assistFightTimes ?? 0) + 1;
  }

  /** The player's place among the members; 0 without one. */
  get myRecordRank(): number {
    return 1 + this.records.findIndex(({ id }) => isSameId(id, PlayerModule.ins.id));
  }

  load(): void {
    if (this.checkIsOpen()) CorpsBossNetCmd.ins.getModuleInfo();
  }

  initData(info: CorpsBossInfo): void {
    this.info = { ...NOTHING_YET, ...info };
    this.updateModel(CorpsBossMsg.INFO_UPDATE);
  }

  getRecordsS2C(records: readonly BossRecord[] | null): void {
    this.records = [...(records ?? [])].sort((a, b) => (b.damage ?? 0) - (a.damage ?? 0));
    this.updateModel(CorpsBossMsg.STATE_UPDATE);
  }

  change(fields: Partial<CorpsBossInfo>): void {
    if (this.info) Object.assign(this.info, fields);
    this.updateModel(CorpsBossMsg.STATE_UPDATE);
  }

  drawAchieveRewardS2C(ids: readonly number[]): void {
    this.change({ drewAchieveIds: withIds(this.info?.drewAchieveIds ?? [], ...ids).map(Number) });
  }

  /**
   * The server has fought already; the player sees how. What it has done to the boss is pushed to the others only.
   * Damage of 0 may be left out.
   */
  challengeS2C({ damage = 0, battleReport, rewardResults }: BossChallenge): void {
    const { damage: bestBefore = 0, challengeTimes = 0 } = this.info ?? {};
    this.change({ damage: Math.max(bestBefore, damage), challengeTimes: challengeTimes + 1 });
    const result = { rews: rewardResults ?? [], damage, bestBefore };
    const onOver = () => {
      this.load();
      this.reload();
    };
    BattleRoomMgr.ins.enter(battleReport, onOver, result);
  }

  pushOtherChallengeS2C({ bossId, curHp, totalHp }: BossHealth): void {
    const isAnother = this.info?.bossId !== bossId;
    this.change({ bossId, curHp, totalHp });
    if (isAnother) this.updateModel(CorpsBossMsg.INFO_UPDATE);
    if (this.isReloading) return;
    this.isReloading = true;
    this.timer.once(PAUSE_MS, this, this.reload);
  }

  private reload(): void {
    this.isReloading = false;
    if (!this.checkIsOpen()) return;
    CorpsBossNetCmd.ins.viewBox();
    CorpsBossNetCmd.ins.getRecords();
    this.updateModel(CorpsBossMsg.CHALLENGE_END);
  }

  private isAllowed(showTips = false): boolean {
    return (
      ConditionMgr.checkConditionByUiId(UiId.CORPS_BOSS, showTips) &&
      ConditionMgr.checkCondition(Values.CONDITION_ID, showTips)
    );
  }

  private forgetGuild(): void {
    this.info = undefined;
    this.records = [];
    this.isReloading = false;
    this.updateModel(CorpsBossMsg.INFO_UPDATE);
  }
}
