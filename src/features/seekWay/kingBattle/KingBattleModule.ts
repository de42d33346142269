import { RankingModule } from '#features/ranking/RankingModule';
import { RankType } from '#features/ranking/RankType';
import type { RankPage } from '#features/ranking/records';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import type { Id } from '#framework/requests/Commands';
import { PhaseClock } from '#framework/time/PhaseClock';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import { KingBattleModuleIdx } from '#net/protocol/KingBattleModuleIdx';
import type { FormulaField } from '#tables/core/FormulaField';
import { KingBattleGlobalSettingLO as Setting } from '#tables/seekWay/KingBattleGlobalSettingLO';
import { SeekWayModule } from '../SeekWayModule';
import { SeekWayMsg } from '../SeekWayMsg';
import { BetBook } from './BetBook';
import { KingBattleMsg } from './KingBattleMsg';
import { KingBattleNetCmd } from './KingBattleNetCmd';
import { KingBattlePhase } from './KingBattlePhase';
import { KingBattleTimetable } from './KingBattleTimetable';
import { OwnMatch } from './OwnMatch';
import type { Bet, KingBattleInfo, KingBattleLogin, KingBattleSeason, KingMatch, KingRankEntry } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    KingBattleModule: KingBattleModule;
  }
}

/** Counts of nothing may be left out of the server's record. */
const NOTHING_YET = { dailyWorshipTimes: 0, seaElectionFightTimes: 0 };
/** No season has had a sea election yet. */
const SEA_FIGHTS = 0;
/** Time for the replies that a new phase has asked for. */
const SEARCH_DELAY_MS = 1000;

/**
 * The king battle: 512 of a season's best, of whom each round leaves half. The server fights, the client follows the
 * timetable; everybody may bet on the matches and worship the champion.
 */
@MVCRegister('KingBattleModule')
export class KingBattleModule extends BaseModule {
  declare static readonly ins: KingBattleModule;
  static override readonly moduleId = KingBattleModuleIdx.MODULE;
  /** Begins before the season's model, which asks for its dates. */
  override initPriority = 17;

  readonly timetable = new KingBattleTimetable();
  readonly ownMatch = new OwnMatch();
  book = this.newBook();
  login: KingBattleLogin | undefined;
  /** Comes once a king battle runs. */
  info: KingBattleInfo | undefined;
  /** The first page of the own group's ranking, once there is a champion. */
  private ranking: RankPage | undefined;
  private rankedGroup = 0;
  private readonly clock = new PhaseClock(
    () => this.timetable.steps,
    (now, before) => this.onStep(now, before),
  );

  override onInit(login?: KingBattleLogin): void {
    this.login = login && { ...NOTHING_YET, ...login };
    this.forgetSeason();
    this.setSeason(login?.currentPhase, login?.seasonStartDate);
  }

  override onEnterGame(): void {
    if (!this.checkIsOpen()) ConditionMgr.regViewFunByConId(Setting.CONDITION_ID, this, this.fetch);
    this.regViewFun(SeekWayModule.ins, SeekWayMsg.INFO, this.askRanking);
    this.clock.update();
    this.fetch();
    keepRedPoints(UiId.SEEK_WAY, [this], {
      [RedPointId.KING_BATTLE_GUESS]: () => this.canDrawCoins || (this.canBet && this.book.hasOpenMatch),
      [RedPointId.KING_BATTLE_WORSHIP]: () => this.isCelebrating && this.worshipsLeft > 0 && !!this.champion,
      [RedPointId.KING_BATTLE_REWARD]: () => this.checkCanDrawReward() && this.rank > 0,
      [RedPointId.KING_BATTLE_SEA_FIGHT]: () =>
        this.currentPhase === KingBattlePhase.SEA_ELECTION && !!this.login?.canJoin && this.seaFightsLeft > 0,
    });
  }

  override onZeroHour(): void {
    if (this.login) this.login.dailyWorshipTimes = 0;
    this.updateModel(KingBattleMsg.HONOURS);
  }

  get currentPhase(): KingBattlePhase | undefined {
    return this.timetable.phase;
  }

  /** 0 without a season. */
  getDateTime(phase: KingBattlePhase): number {
    return this.timetable.dateOf(phase);
  }

  // Bets

  get betCoinCount(): number {
    return this.info?.betCoinCount ?? 0;
  }

  /** There are coins to bet with from the list of players until the last fight. */
  get hasCoins(): boolean {
    const { phase } = this.timetable;
    const isInRounds = !!phase && !phase.isBefore(KingBattlePhase.PREPARE_END) && !this.isCelebrating;
    return isInRounds && this.checkIsOpen() && !!this.info;
  }

  /** The coins are given once a round, and are gone with it. */
  get canDrawCoins(): boolean {
    return this.hasCoins && (this.info?.betCoinInvalidTime ?? 0) <= TimerMgr.time;
  }

  get canBet(): boolean {
    return this.checkIsOpen() && this.timetable.betting.isOpen && this.betCoinCount > 0;
  }

  /** Popularity, from the coins that all have bet on a side. */
  getHot(coins: number): number {
    return calculate(Setting.CURRENT_HOT_PARAM, { COIN: coins });
  }

  /** How many times a bet on that side is paid back. */
  getBetRate(coins: number): number {
    return calculate(Setting.CURRENT_BET_PARAM, { HOT: this.getHot(coins) });
  }

  setCoins(coins: number): void {
    if (!this.info) return;
    this.info.betCoinCount = coins;
    this.onCoins();
  }

  /** Asks for the coins once, however many pushes call for that. */
  askCoinsSoon(): void {
    App.timer.callLater(this, this.askCoins);
  }

  onCoinsDrawn(): void {
    const { info } = this;
    const phase = this.currentPhase;
    if (!info || !phase) return;
    // The first players are known: these coins last through the whole first round.
    const endTime =
      phase === KingBattlePhase.PREPARE_END
        ? this.getDateTime(KingBattlePhase.KING_BATTLE_128)
        : this.timetable.endOf(phase) || info.betCoinInvalidTime;
    Object.assign(info, { betCoinCount: Setting.CURRENCY_MIN, betCoinInvalidTime: endTime });
    this.onCoins();
  }

  setBets(bets: readonly Bet[] | null): void {
    this.book.setBets(bets);
    this.updateModel(KingBattleMsg.BETS);
  }

  onBet(match: KingMatch, target: Id, amount: number): void {
    this.book.addBet(match, target, amount);
    this.updateModel(KingBattleMsg.BETS);
    this.setCoins(this.betCoinCount - amount);
  }

  // Honours

  get isCelebrating(): boolean {
    const phase = this.currentPhase;
    return !!phase && !phase.isBefore(KingBattlePhase.STOP);
  }

  get worshipsLeft(): number {
    return this.login ? Setting.WORSHIP_TIMES_LIMIT - this.login.dailyWorshipTimes : 0;
  }

  get champion(): KingRankEntry | undefined {
    return this.ranking?.list?.[0] as KingRankEntry | undefined;
  }

  /** The player's place; 0 without one, and for everybody until the last fight. */
  get rank(): number {
    const isKnown = this.isCelebrating && !!this.ranking;
    return isKnown ? (RankingModule.ins.getAskerInfo(RankType.KING_BATTLE, this.rankedGroup)?.rank ?? 0) : 0;
  }

  /** The champion and the own place, once there are any. The group comes with the season's record. */
  askRanking(): void {
    const { info, group } = SeekWayModule.ins;
    if (!this.isRunning || !info || !this.isCelebrating || this.rankedGroup === group) return;
    this.rankedGroup = group;
    const onPage = (page?: RankPage) => {
      this.ranking = page;
      this.updateModel(KingBattleMsg.HONOURS);
    };
    RankingModule.ins.getRanking(RankType.KING_BATTLE, 1, onPage, group);
  }

  /** Others may have worshipped meanwhile, and an earlier request may have been refused. */
  askRankingAgain(): void {
    this.rankedGroup = 0;
    this.askRanking();
  }

  onWorshipped(): void {
    if (this.login) this.login.dailyWorshipTimes++;
    this.updateModel(KingBattleMsg.HONOURS);
  }

  checkCanDrawReward(showTips = false): boolean {
    if (!this.info) return false;
    const reason = this.info.drawRankReward ? '奖励已领取' : this.isCelebrating ? '' : '还未到达领取时间';
    if (reason && showTips) App.tips.toast(reason);
    return !reason;
  }

  onRewardDrawn(): void {
    if (this.info) this.info.drawRankReward = true;
    this.updateModel(KingBattleMsg.HONOURS);
  }

  // The season

  /** `info` is null while the server has none yet. */
  setPlayerInfo(info: KingBattleInfo | null): void {
    this.info = info ?? undefined;
    if (info) this.timetable.told = KingBattlePhase.getTypeFromName(info.phase);
    this.onPhase();
  }

  setCanJoin(canJoin: boolean): void {
    if (this.login) this.login.canJoin = canJoin;
    this.updateModel(KingBattleMsg.STEP);
  }

  onResults(): void {
    this.book.forget();
    void this.book.look();
    this.updateModel(KingBattleMsg.RESULTS);
  }

  onSeasonStart({ phase, seasonStartDate }: KingBattleSeason): void {
    const fresh = { seaElectionFightTimes: 0, canJoin: false };
    this.login = { dailyWorshipTimes: 0, ...this.login, ...fresh, currentPhase: phase, seasonStartDate };
    this.forgetSeason();
    this.setSeason(phase, seasonStartDate);
    this.clock.update();
    SeekWayModule.ins.checkStage();
    this.fetchSoon();
    this.updateModel(KingBattleMsg.PHASE);
  }

  get seaFightsLeft(): number {
    return SEA_FIGHTS - (this.login?.seaElectionFightTimes ?? 0);
  }

  onSeaFight(): void {
    if (this.login) this.login.seaElectionFightTimes++;
  }

  private checkIsOpen(): boolean {
    return ConditionMgr.checkCondition(Setting.CONDITION_ID);
  }

  private forgetSeason(): void {
    this.info = this.ownMatch.battle = this.ranking = undefined;
    this.rankedGroup = 0;
    this.book = this.newBook();
  }

  private setSeason(phase: string | null | undefined, start = 0): void {
    this.timetable.start = start;
    this.timetable.told = KingBattlePhase.getTypeFromName(phase ?? '');
  }

  private fetchSoon(): void {
    App.timer.callLater(this, this.fetch);
  }

  /** A king battle runs until its champion has been celebrated. */
  private get isRunning(): boolean {
    const hasBegun = this.timetable.start <= TimerMgr.time;
    return hasBegun && this.getDateTime(KingBattlePhase.CLEAR) > TimerMgr.time && this.checkIsOpen();
  }

  /** Only while a king battle runs has the player a part in it. */
  private fetch(): void {
    if (this.isRunning) KingBattleNetCmd.ins.getPlayerInfo();
  }

  private onStep(now = '', before = ''): void {
    if (now === KingBattlePhase.CLEAR.name) this.forgetSeason();
    if (phaseIn(now) !== phaseIn(before)) {
      if (this.info) this.askCoinsSoon();
      else this.fetchSoon();
      this.onPhase();
    } else {
      void this.book.look();
      this.updateModel(KingBattleMsg.STEP);
    }
  }

  private onPhase(): void {
    this.book.forget();
    // The device may have slept while it was decided.
    const isDecided = !!this.currentPhase && !this.currentPhase.isBefore(KingBattlePhase.PREPARE_END);
    if (isDecided && !this.login?.canJoin && this.checkIsOpen()) KingBattleNetCmd.ins.getCanJoin();
    this.askRanking();
    this.updateModel(KingBattleMsg.PHASE);
    App.timer.once(SEARCH_DELAY_MS, this, this.lookForMatches);
  }

  private lookForMatches(): void {
    void this.book.look();
  }

  private onCoins(): void {
    void this.book.look();
    this.updateModel(KingBattleMsg.COINS);
  }

  private askCoins(): void {
    if (this.info && !this.isCelebrating) KingBattleNetCmd.ins.getCurrentBetCoins();
  }

  private newBook(): BetBook {
    const net = () => KingBattleNetCmd.ins;
    return new BetBook({
      async askBets() {
        const reply = await net().netGetBetRecord.ask();
        return reply && (reply.content ?? []);
      },
      askMatches: async (phase, group) => (await net().netGetKingBattleRecord.ask(phase.name, group))?.content,
      canBet: () => this.canBet,
      phase: () => this.currentPhase,
      onFound: () => this.updateModel(KingBattleMsg.BETS),
    });
  }
}

const phaseIn = (step: string) => step.split(' ')[0];

function calculate(formula: FormulaField | undefined, inputs: Record<string, number>): number {
  const value = formula?.calcVal(inputs) ?? 0;
  return Number.isFinite(value) ? value : 0;
}
