import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import { numberOf } from '#battle/view/results/FigureResultConfig';
import type { BattleComplete } from '#battle/view/room/BattleReport';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { SkipChoice } from '#battle/view/room/SkipChoice';
import { buyAttempts } from '#features/mall/view/AttemptsLine';
import { App } from '#framework/App';
import { DAY_MS, MINUTE_MS } from '#framework/core/durations';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { BaseModule } from '#framework/modules/BaseModule';
import { withIds } from '#framework/tally';
import { dayStartOf, nextMidnight } from '#framework/time/midnights';
import { openingOf, PhaseClock } from '#framework/time/PhaseClock';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { Thresholds } from '#model/claim/Thresholds';
import { keepRedPoints } from '#model/keepRedPoints';
import { SystemModule } from '#model/system/SystemModule';
import { RuneBossModuleIdx } from '#net/protocol/RuneBossModuleIdx';
import type { TableRow } from '#tables/core/TableRow';
import { RuneDungeonCrossBaseConfigLO } from '#tables/runeBoss/RuneDungeonCrossBaseConfigLO';
import { RuneDungeonCrossDamageConfigLO } from '#tables/runeBoss/RuneDungeonCrossDamageConfigLO';
import { RuneDungeonCrossValueConfigLO as Values } from '#tables/runeBoss/RuneDungeonCrossValueConfigLO';
import { groupOfDay } from './groupOfDay';
import { RuneBossMsg } from './RuneBossMsg';
import { RuneBossNetCmd } from './RuneBossNetCmd';
import type { RuneBossInfo } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    RuneBossModule: RuneBossModule;
  }
}

export type RuneBoss = TableRow<typeof RuneDungeonCrossBaseConfigLO>;

/** Each boss has a night of its own. */
export const skyOf = ({ id }: RuneBoss): string => `bg_rune_boss_${id}`;

const UNLIMITED = 999;

/** The rune bosses: one of those that come today can be fought, for damage that is ranked and rewarded. */
@MVCRegister('RuneBossModule')
export class RuneBossModule extends BaseModule {
  declare static readonly ins: RuneBossModule;
  static override readonly moduleId = RuneBossModuleIdx.MODULE;

  info: RuneBossInfo = {};
  /** When the day of `info` began. */
  private day = 0;
  readonly skip = new SkipChoice('RUNE_DUNGEON_CROSS_IGNORE');
  readonly damageRewards = new Thresholds({
    rows: () => this.damageRewLos,
    needOf: ({ damage }) => damage,
    value: () => this.info.weeklyDamage,
    drawn: () => this.info.damageDraws,
  });
  private readonly hours = new PhaseClock(
    () => {
      const { from, to } = openingOf(Values.START_CORN, Values.SETTLE_CORN);
      return [
        { name: 'shut', from: 0 },
        { name: 'open', from },
        { name: 'shut', from: to },
      ];
    },
    (phase) => this.updateModel(phase === 'open' ? RuneBossMsg.RUNE_BOSS_CHALLENGE_TIMES : RuneBossMsg.RUNE_BOSS_END),
  );

  override onInit(info: RuneBossInfo = {}): void {
    const day = dayStartOf();
    this.info = info;
    // The line was down at midnight: today's bosses are others.
    this.updateModel(day === this.day ? RuneBossMsg.RUNE_BOSS_CHALLENGE : RuneBossMsg.RUNE_BOSS_END);
    this.day = day;
  }

  override onEnterGame(): void {
    this.hours.update();
    keepRedPoints(UiId.RUNE_BOSS, [this], {
      [UiId.RUNE_BOSS]: () =>
        this.IsTimeOpen() && (this.damageRewards.due.length > 0 || this.bossList.some(this.battleRed)),
    });
  }

  /** Today's bosses are others, and nothing is counted yet. */
  override onZeroHour(): void {
    this.info = {};
    this.day = dayStartOf();
    this.hours.update();
    this.updateModel(RuneBossMsg.RUNE_BOSS_END);
  }

  get bossList(): readonly RuneBoss[] {
    return RuneDungeonCrossBaseConfigLO.getAll();
  }

  /** The server's age in days; its first day is 1. */
  get openDay(): number {
    return Math.ceil((TimerMgr.time - (SystemModule.ins.systemOpen ?? 0)) / DAY_MS);
  }

  /** The rewards for today's damage, the least first. */
  get damageRewLos(): readonly TableRow<typeof RuneDungeonCrossDamageConfigLO>[] {
    const day = groupOfDay(RuneDungeonCrossDamageConfigLO.getAll(), this.openDay);
    return RuneDungeonCrossDamageConfigLO.getMulti(['day'], [day]);
  }

  /** After an attack only that boss can be fought today, before it all whose day it is. */
  isCanBattle({ id, weekdays }: RuneBoss): boolean {
    const { dailyAttackBossId } = this.info;
    if (dailyAttackBossId) return isSameId(dailyAttackBossId, id);
    return !!weekdays?.includes(new Date(TimerMgr.time).getDay() || 7);
  }

  /** Whether the boss can be fought now. */
  readonly battleRed = (boss: RuneBoss): boolean =>
    this.IsTimeOpen() && this.residueTimes > 0 && this.isCanBattle(boss);

  IsTimeOpen(showTips = false): boolean {
    const { isOpen } = openingOf(Values.START_CORN, Values.SETTLE_CORN);
    if (!isOpen && showTips) App.tips.toast('挑战时间已过无法发起挑战');
    return isOpen;
  }

  get openTimeDesc(): string {
    const { from, to } = openingOf(Values.START_CORN, Values.SETTLE_CORN);
    const isAllDay = from === dayStartOf(from) && to >= nextMidnight(from) - MINUTE_MS;
    return `副本开放时间：${isAllDay ? '全天' : `${hourOf(from)}-${hourOf(to)}点`}`;
  }

  get challengeTimes(): number {
    return Values.DAILY_FREE_TIMES + (this.info.dailyBuyTimes ?? 0);
  }

  get residueTimes(): number {
    return this.challengeTimes - (this.info.dailyAttackTimes ?? 0);
  }

  get hasBuyLimit(): boolean {
    return Values.BUY_CHALLENGE_ITEM_TIMES_LIMIT > 0;
  }

  get buyTimesLeft(): number {
    return this.hasBuyLimit ? Values.BUY_CHALLENGE_ITEM_TIMES_LIMIT - (this.info.dailyBuyTimes ?? 0) : UNLIMITED;
  }

  buyHandler(): void {
    // While a purchase is on its way, the player would pay for a second one.
    if (RuneBossNetCmd.ins.battleLock.isLocked || this.isOverToday()) return;
    const { residueTimes } = this;
    const { type = '', code = 0 } = Values.CHALLENGE_ITEM ?? {};
    buyAttempts({
      thing: { type, code, amount: residueTimes },
      price: Values.BUY_CHALLENGE_ITEM_COST?.parser,
      left: this.buyTimesLeft,
      onBuy: (count) => {
        if (this.isOverToday()) return;
        // Midnight has passed while the window was open, and has brought new attempts.
        if (this.residueTimes > residueTimes) App.tips.toast('挑战次数已恢复');
        else RuneBossNetCmd.ins.buyChallengeItem(count);
      },
    });
  }

  updateDailyBuyTimes(amount: number): void {
    this.info.dailyBuyTimes = (this.info.dailyBuyTimes ?? 0) + amount;
    this.updateModel(RuneBossMsg.RUNE_BOSS_CHALLENGE_TIMES);
  }

  UpdateDrawDamage(ids: readonly number[]): void {
    this.info.damageDraws = withIds(this.info.damageDraws, ...ids).map(Number);
    this.updateModel(RuneBossMsg.RUNE_BOSS_REWARD_CHANGE);
  }

  attackS2C({ battleInitInfo }: { battleInitInfo: BattleInitInfo }, bossId: string): void {
    const { info } = this;
    const bestBefore = info.dailyDamage;
    info.dailyAttackBossId = bossId;
    info.dailyAttackTimes = (info.dailyAttackTimes ?? 0) + 1;
    const day = dayStartOf();
    // A battle that ends after midnight belongs to the day on which it began.
    const onOver: BattleComplete = (_isWin, damage, isUnjudged, isCounted) =>
      this.credit(isUnjudged || isCounted || day !== dayStartOf() ? 0 : numberOf(damage));
    this.skip.applyTo(BattleRoomMgr.ins.enter(battleInitInfo, onOver, bestBefore));
    this.updateModel(RuneBossMsg.RUNE_BOSS_CHALLENGE_TIMES);
  }

  swap(damage: number): void {
    this.info.dailyAttackTimes = (this.info.dailyAttackTimes ?? 0) + 1;
    this.credit(damage);
  }

  /** A line for lists of modes. */
  getTrainDesc(): string {
    return `剩余挑战次数<color=#89FF8E>${this.residueTimes}</color>`;
  }

  /** Whether today's last hour is over. No challenges are sold then, as those that are left at midnight are lost. */
  private isOverToday(): boolean {
    return openingOf(Values.START_CORN, Values.SETTLE_CORN).from >= nextMidnight() && !this.IsTimeOpen(true);
  }

  private credit(damage: number): void {
    const { info } = this;
    info.dailyDamage = Math.max(info.dailyDamage ?? 0, damage);
    info.weeklyDamage = (info.weeklyDamage ?? 0) + damage;
    this.updateModel(RuneBossMsg.RUNE_BOSS_CHALLENGE);
  }
}

function hourOf(time: number): string {
  const date = new Date(time);
  return `${date.getHours()}${date.getMinutes() ? `:${date.getMinutes()}` : ''}`;
}
