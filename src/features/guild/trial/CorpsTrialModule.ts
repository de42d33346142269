import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { HOUR_MS } from '#framework/core/durations';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { BaseModule } from '#framework/modules/BaseModule';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import { PlayerModule } from '#model/player/PlayerModule';
import type { CostSO } from '#model/reward/CostSO';
import { CorpsTrialModuleIdx } from '#net/protocol/CorpsTrialModuleIdx';
import type { TableRow } from '#tables/core/TableRow';
import { CorpsTrialBossConfigLO } from '#tables/guildTrial/CorpsTrialBossConfigLO';
import { CorpsTrialKillRewardConfigLO } from '#tables/guildTrial/CorpsTrialKillRewardConfigLO';
import { CorpsTrialValueConfigLO as Values } from '#tables/guildTrial/CorpsTrialValueConfigLO';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { CorpsTrialMsg } from './CorpsTrialMsg';
import { CorpsTrialNetCmd } from './CorpsTrialNetCmd';
import { type KillTiers, killTiers } from './killTiers';
import { newTrialDay } from './newTrialDay';
import type { TrialDay, TrialLevel, TrialMember, TrialVerdict } from './records';
import { TrialRanks } from './TrialRanks';

declare module '#framework/modules/Modules' {
  interface Modules {
    CorpsTrialModule: CorpsTrialModule;
  }
}

export type TrialBoss = TableRow<typeof CorpsTrialBossConfigLO>;
type KillReward = TableRow<typeof CorpsTrialKillRewardConfigLO>;

/** How many levels ahead the player sees. */
const LEVELS_AHEAD = 6;
/** While others fight, the ranking is asked for once in this time. */
const RANKS_PAUSE_MS = 2000;

/** The guild's trial: a ladder of bosses, each worn down by all members together. */
@MVCRegister('CorpsTrialModule')
export class CorpsTrialModule extends BaseModule {
  declare static readonly ins: CorpsTrialModule;
  static override readonly moduleId = CorpsTrialModuleIdx.MODULE;

  day = newTrialDay();
  /** Absent until the server has told, and without a guild. */
  current: TrialLevel | undefined;
  readonly ranks = new TrialRanks((level, from, to, onDone) =>
    CorpsTrialNetCmd.ins.netGetRankInfo(level, from, to, (page) => {
      this.ranks.keep(level, from, page ?? { maxSize: 0 });
      this.updateModel(CorpsTrialMsg.RANK_UPDATE);
      onDone?.();
    }),
  );
  private readonly changedRanks = new Set<number>();

  override onInit(day?: Partial<TrialDay>): void {
    this.day = { ...newTrialDay(), ...day };
    this.forgetGuild();
  }

  override onEnterGame(): void {
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_JOIN, this.reqCurLevelBoss);
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_EXIT, this.forgetGuild);
    ConditionMgr.regViewFunByUiSettingId(UiId.CORPS_TRIAL, this, this.reqCurLevelBoss);
    keepRedPoints(UiId.CORPS_TRIAL, [this, CorpsModule.ins], { [UiId.CORPS_TRIAL]: () => this.canFight });
  }

  override onZeroHour(): void {
    this.day = newTrialDay();
    this.updateModel(CorpsTrialMsg.INFO_UPDATE);
    this.reqCurLevelBoss();
  }

  reqCurLevelBoss(): void {
    if (CorpsModule.ins.hasCrops && this.isOpen()) void this.ask(false);
  }

  isOpen(showTips = false): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.CORPS_TRIAL, showTips);
  }

  /** Asks how far the guild is. False: the server hasn't told. */
  async ask(isTap = true): Promise<boolean> {
    const level = await CorpsTrialNetCmd.ins.getCurLevelBoss(isTap);
    if (!level) return false;
    this.current = level;
    this.ranks.reload(level.level);
    this.updateModel(CorpsTrialMsg.LEVEL_UPDATE);
    return true;
  }

  get curLevel(): number {
    return this.current?.level ?? 0;
  }

  get isBossAlive(): boolean {
    return (this.current?.hpPercentage ?? 0) > 0;
  }

  get isLevelLimit(): boolean {
    return this.curLevel === CorpsTrialBossConfigLO.getLast()?.id;
  }

  /** The levels that the guild has passed, its own, and a few ahead. */
  get showBossLos(): readonly TrialBoss[] {
    const all = CorpsTrialBossConfigLO.getAll();
    return all.slice(0, all.filter(({ id }) => id <= this.curLevel).length + LEVELS_AHEAD);
  }

  /** The challenges that are left, without those that could still be bought. */
  get residueChallengeTimes(): number {
    const { beAssistanceTimes, buyChallengeTimes, challengeTimes } = this.day;
    return Values.FREE_TIMES + beAssistanceTimes + buyChallengeTimes - challengeTimes;
  }

  get resuideBuyChallengeTimes(): number {
    return Values.BUY_TIMES_MAX_LIMIT - this.day.buyChallengeTimes;
  }

  get residueAssistTimes(): number {
    return Values.MAX_ASSISTANCE_TIMES - this.day.assistanceTimes;
  }

  get canFight(): boolean {
    return CorpsModule.ins.hasCrops && this.residueChallengeTimes > 0 && this.isBossAlive;
  }

  /** The price of the next challenge that is bought. */
  get buyChallengeTimesCosts(): CostSO | undefined {
    const prices = Values.BUY_TIMES_COSTS?.list ?? [];
    return prices[this.day.buyChallengeTimes] ?? prices.at(-1);
  }

  /** Nothing for a boss that has fallen; one ahead promises its first reward. */
  limieTimeKillLo(level: number): KillTiers<KillReward> {
    const { current } = this;
    const rows = CorpsTrialKillRewardConfigLO.getMulti(['level'], [level]);
    if (!current || level < current.level) return {};
    if (level > current.level) return { now: killTiers(rows, Number.NEGATIVE_INFINITY).next };
    return killTiers(rows, (TimerMgr.time - current.startTime) / HOUR_MS);
  }

  /** When the reward for the boss's fall changes; 0 when it doesn't. */
  tierEndOf(level: number): number {
    const { next } = this.limieTimeKillLo(level);
    return next && this.current ? this.current.startTime + next.hours * HOUR_MS : 0;
  }

  challenge(battleInitInfo: BattleInitInfo): void {
    BattleRoomMgr.ins.enter(battleInitInfo, (_isWin, verdict: Partial<TrialVerdict> | null, isUnjudged, isCounted) => {
      // A battle that the server never judged counts for nothing. Of a late verdict only the challenge is known.
      if (isUnjudged || !verdict) return;
      const { day } = this;
      const { level = this.curLevel, damage = 0 } = verdict;
      if (!isCounted) {
        day.challengeTimes++;
        day.totalDamage += damage;
        day.level = level;
      }
      this.reloadRanksSoon(level);
      this.updateModel(CorpsTrialMsg.INFO_UPDATE);
      // What is left of the boss may be pushed to the others only.
      this.reqCurLevelBoss();
    });
  }

  updateChallengeTimes(): void {
    this.day.buyChallengeTimes++;
    this.updateModel(CorpsTrialMsg.INFO_UPDATE);
  }

  /** For a boss that has fallen the life may be left out. */
  updateBossHpChange({ level, hpPercentage = 0 }: Pick<TrialLevel, 'level' | 'hpPercentage'>): void {
    const { current } = this;
    if (!current) return;
    if (level !== current.level || hpPercentage <= 0) this.reqCurLevelBoss();
    else {
      current.hpPercentage = hpPercentage;
      this.updateModel(CorpsTrialMsg.INFO_UPDATE);
    }
    this.reloadRanksSoon(level);
  }

  updateAssistance(count: number): void {
    this.day.assistanceTimes += count;
    this.updateModel(CorpsTrialMsg.INFO_UPDATE);
  }

  updateBeAssistance1(): void {
    this.day.beAssistanceTimes++;
    this.updateModel(CorpsTrialMsg.INFO_UPDATE);
  }

  /** The list of the members also tells how often the player was helped. */
  updateBeAssistance(members: readonly TrialMember[]): void {
    const own = members.find(({ playerInfo }) => isSameId(playerInfo.id, PlayerModule.ins.id));
    if (!own || own.beAssistedTimes === this.day.beAssistanceTimes) return;
    this.day.beAssistanceTimes = own.beAssistedTimes;
    this.updateModel(CorpsTrialMsg.INFO_UPDATE);
  }

  /** Drops what belongs to the guild. The player's own counts stay: they hold in any guild. */
  private forgetGuild(): void {
    this.current = undefined;
    this.ranks.clear();
    this.updateModel(CorpsTrialMsg.LEVEL_UPDATE);
  }

  private reloadRanksSoon(level: number): void {
    if (this.changedRanks.size === 0) this.timer.once(RANKS_PAUSE_MS, this, this.reloadRanks);
    this.changedRanks.add(level);
  }

  private reloadRanks(): void {
    for (const level of this.changedRanks) this.ranks.reload(level);
    this.changedRanks.clear();
  }
}
