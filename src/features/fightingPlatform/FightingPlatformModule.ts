import type { ArenaEntry, ArenaFact } from '#features/arenaHub/ArenaEntry';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankType } from '#features/ranking/RankType';
import { UNRANKED } from '#features/ranking/ranked';
import { MatchBook } from '#features/tournament/MatchBook';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import type { Id } from '#framework/requests/Commands';
import { PhaseClock } from '#framework/time/PhaseClock';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import { PlayerModule } from '#model/player/PlayerModule';
import { FightingPlatformModuleIdx } from '#net/protocol/FightingPlatformModuleIdx';
import { FightingPlatformGlobalSettingLO as Setting } from '#tables/fightingPlatform/FightingPlatformGlobalSettingLO';
import { FightingPlatformMsg } from './FightingPlatformMsg';
import { FightingPlatformNetCmd } from './FightingPlatformNetCmd';
import { FINAL_ROUNDS, GROUP_ROUNDS, FightingPlatformPhase as Phase, type RoundTab } from './FightingPlatformPhase';
import { PlatformTimetable } from './PlatformTimetable';
import type {
  FormerBest,
  GuessInfo,
  GuessRecord,
  OwnMatch,
  OwnMatchRecord,
  PlatformInfo,
  PlatformSeason,
  RaceMatch,
  RaceMatches,
} from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    FightingPlatformModule: FightingPlatformModule;
  }
}

/** Counts of nothing may be left out of the server's record. */
const NOTHING_YET = { betCoinCount: 0, dailyWorshipTimes: 0 };

/**
 * A contest of the best of group fighting, in rounds. The server fights, the client follows the timetable; everybody
 * may guess who wins, and worship the best of the season before.
 */
@MVCRegister('FightingPlatformModule')
export class FightingPlatformModule extends BaseModule implements ArenaEntry {
  declare static readonly ins: FightingPlatformModule;
  static override readonly moduleId = FightingPlatformModuleIdx.MODULE;

  readonly timetable = new PlatformTimetable();
  readonly races = new MatchBook<RaceMatch>();
  /** The races of the season before. */
  readonly formerRaces = new MatchBook<RaceMatch>();
  formerBest: readonly FormerBest[] = [];
  ownMatch: OwnMatch | undefined;
  guess: GuessInfo | undefined;
  /** The player's matches. These and the guesses come newest first. */
  ownRecords: readonly OwnMatchRecord[] = [];
  guessRecords: readonly GuessRecord[] = [];
  /** The player's match may have another opponent, lineup or end than is known. */
  isMatchStale = true;
  private info: PlatformInfo | undefined;
  private isGuessStale = true;
  private readonly clock = new PhaseClock(
    () => this.timetable.steps,
    (now, before) => this.onStep(now, before),
  );

  override onInit(info?: PlatformInfo): void {
    this.info = info && { ...NOTHING_YET, ...info };
    this.formerBest = this.ownRecords = this.guessRecords = [];
    this.forgetMatches();
    this.setSeason(info?.seasonInfo);
  }

  override onEnterGame(): void {
    keepRedPoints(UiId.FIGHTING_PLATFORM, [this], {
      [RedPointId.FIGHTING_PLATFORM_MAIN]: () =>
        this.isOpen && this.canWorship && this.formerBest.some(({ playerBaseVo }) => playerBaseVo),
      [RedPointId.FIGHTING_PLATFORM_GUESS]: () =>
        this.canGuess && !!this.guess?.players?.length && (this.canDrawCoins || this.betCoinCount > 0),
    });
    if (!this.isUnlocked) ConditionMgr.regViewFunByUiSettingId(UiId.FIGHTING_PLATFORM, this, this.load);
    this.load();
  }

  /** The server gives a new worship. */
  override onZeroHour(): void {
    this.fetch();
  }

  fetch(): void {
    if (this.isUnlocked) FightingPlatformNetCmd.ins.getPlayerInfo();
  }

  get isOpen(): boolean {
    return this.isUnlocked && this.timetable.isOpen;
  }

  get phase(): Phase | undefined {
    return this.timetable.phase;
  }

  /** 0 is unranked; the same for the other ranks. */
  get rank(): number {
    return this.info?.rank ?? 0;
  }

  /** The player's best place of all seasons. */
  get topRank(): number {
    return this.info?.topRank ?? 0;
  }

  get groupFightingRank(): number {
    return this.info?.groupFightingRank ?? 0;
  }

  get isAdmitted(): boolean {
    return this.info?.isCanJoin ?? false;
  }

  /** Whether the player's own matches are fought now. */
  get isRacing(): boolean {
    const { phase, isAdmitted } = this;
    return !!phase && isAdmitted && !phase.isBefore(Phase.PREPARE_END) && phase.isBefore(Phase.STOP);
  }

  setInfo(info: PlatformInfo): void {
    const isFirst = !this.timetable.season;
    this.info = { ...NOTHING_YET, ...info };
    this.setSeason(info.seasonInfo);
    if (isFirst) this.refresh();
    this.updateModel(FightingPlatformMsg.INFO);
  }

  onSeasonStart(season: PlatformSeason): void {
    this.setSeason(season);
    this.updateModel(FightingPlatformMsg.STEP);
    this.fetch();
  }

  setAdmitted(isAdmitted: boolean): void {
    if (this.info) this.info.isCanJoin = isAdmitted;
    this.fetch();
  }

  askRank(): void {
    if (this.isOpen) RankingModule.ins.getRanking(RankType.FIGHTING_PLATFORM, 1, (page) => this.onRanking(page));
  }

  /** Once it is known who takes part, a place in group fighting changes nothing. */
  updateGroupFightingRank(rank: number): void {
    if (!this.info || (this.phase && !this.phase.isBefore(Phase.PREPARE_END))) return;
    this.info.groupFightingRank = rank;
    this.updateModel(FightingPlatformMsg.INFO);
  }

  // Last season's best

  /** Whether the player can worship, which is possible once a day. */
  get canWorship(): boolean {
    return !!this.info && this.info.dailyWorshipTimes <= 0;
  }

  setFormerBest(list: readonly FormerBest[] | null): void {
    this.formerBest = list ?? [];
    this.updateModel(FightingPlatformMsg.WORSHIP);
  }

  onWorshipped(playerId: Id): void {
    if (this.info) this.info.dailyWorshipTimes++;
    this.formerBest = this.formerBest.map((entry) =>
      isSameId(entry.playerBaseVo?.id, playerId) ? { ...entry, worshipNum: (entry.worshipNum ?? 0) + 1 } : entry,
    );
    this.updateModel(FightingPlatformMsg.WORSHIP);
  }

  // Matches

  /** Asks only for what may have changed. */
  askOwnMatch(): void {
    if (!this.isRacing) return;
    if (this.isMatchStale) FightingPlatformNetCmd.ins.getCurrentBattle();
    // The races tell whether the player's match is the one for the third place.
    this.askRaces(FINAL_ROUNDS, 1, false);
  }

  setOwnMatch(match: OwnMatch | null): void {
    this.ownMatch = match ?? undefined;
    this.isMatchStale = false;
    this.updateModel(FightingPlatformMsg.OWN_MATCH);
  }

  /** Whether the player was beaten in an earlier round, and has no match any more. */
  get isOut(): boolean {
    const last = Phase.getTypeFromName(this.ownMatch?.stopPhase ?? '');
    return !!last && !!this.phase && last.isBefore(this.phase) && !this.isForThird;
  }

  /** Whether the player was beaten in the semi-final, and meets its other loser beside the final. */
  get isForThird(): boolean {
    const isOwn = (player: RaceMatch['attackerShowVo']) => isSameId(player?.id, PlayerModule.ins.vo.id);
    return this.races
      .matchesOf(Phase.BATTLE_1, 1)
      .some((match) => isForThirdPlace(match) && (isOwn(match.attackerShowVo) || isOwn(match.defenderShowVo)));
  }

  onOwnMatchChanged(): void {
    this.isMatchStale = true;
    this.updateModel(FightingPlatformMsg.STEP);
  }

  /** The three rounds of a tab, for one group of eight. Those that are over don't change any more. */
  askRaces(tab: RoundTab, group: number, isFormer: boolean): void {
    const { phase } = this;
    const isDrawn = tab === GROUP_ROUNDS || !phase?.isBefore(Phase.SECOND_GUESS);
    if (!isFormer && !isDrawn) return;
    const book = isFormer ? this.formerRaces : this.races;
    const begun = tab.filter((round) => isFormer || !phase?.isBefore(round));
    const isOver = (round: Phase) => {
      const matches = book.matchesOf(round, group);
      return matches.length > 0 && matches.every(({ end }) => end);
    };
    if (begun.length === 0 || !begun.every(isOver)) FightingPlatformNetCmd.ins.getRaces(tab[0], group, isFormer);
  }

  setRaces(matches: RaceMatches, isFormer: boolean): void {
    (isFormer ? this.formerRaces : this.races).merge(matches);
    this.updateModel(FightingPlatformMsg.RESULTS);
  }

  setOwnRecords(records: readonly OwnMatchRecord[] | null): void {
    this.ownRecords = records ?? [];
    this.updateModel(FightingPlatformMsg.RECORDS);
  }

  // Guesses

  get betCoinCount(): number {
    return this.info?.betCoinCount ?? 0;
  }

  /** Whether there are coins to draw: each guess brings its own. */
  get canDrawCoins(): boolean {
    const { phase } = this;
    return !!phase?.isGuess && !!this.info && !this.info.betCoinInvalid?.[phase.name];
  }

  /** Whether the player can guess, which is possible once. */
  get canGuess(): boolean {
    const { phase, guess, isOpen } = this;
    return isOpen && !!phase?.isGuess && !!guess && guess.phase === phase.name && !guess.target;
  }

  askGuess(): void {
    const { guessPhase } = this.timetable;
    const isKnown = !this.isGuessStale && this.guess?.phase === guessPhase?.name;
    if (this.isOpen && guessPhase && !isKnown) FightingPlatformNetCmd.ins.getBetInfo();
  }

  setGuess(guess: GuessInfo | null): void {
    this.guess = guess ?? undefined;
    this.isGuessStale = false;
    this.updateModel(FightingPlatformMsg.GUESS);
  }

  /** There is one guess: until its record has come the player can't make a second one. */
  onGuessed(target: Id, amount: number): void {
    if (this.guess) this.guess.target = target;
    if (this.info) this.info.betCoinCount -= amount;
    this.updateModel(FightingPlatformMsg.GUESS);
    this.onCandidatesChanged();
  }

  onCandidatesChanged(): void {
    this.isGuessStale = true;
    this.askGuess();
  }

  onCoinsDrawn(phase: Phase): void {
    const { info } = this;
    if (!info) return;
    info.betCoinCount += Setting.CURRENCY_MIN;
    info.betCoinInvalid = { ...info.betCoinInvalid, [phase.name]: true };
    this.updateModel(FightingPlatformMsg.GUESS);
  }

  setGuessRecords(records: readonly GuessRecord[] | null): void {
    this.guessRecords = records ?? [];
    this.updateModel(FightingPlatformMsg.RECORDS);
  }

  // What the hub shows.

  isShow(): boolean {
    return this.isUnlocked && this.timetable.isSeason;
  }

  getEndTime(): number {
    return this.timetable.seasonCountdown.endTime;
  }

  getCountDownDesc(): string {
    return this.timetable.seasonCountdown.caption;
  }

  getModuleViewInfos(): ArenaFact[] {
    return [{ name: '排名', value: this.rank > 0 ? `${this.rank}` : UNRANKED }];
  }

  getCardEvent() {
    return [FightingPlatformMsg.STEP, FightingPlatformMsg.INFO].map((event) => ({ ins: this, event }));
  }

  private get isUnlocked(): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.FIGHTING_PLATFORM);
  }

  private setSeason(season: PlatformSeason | null | undefined): void {
    const isOther = season?.seasonStartDate !== this.timetable.season?.seasonStartDate;
    this.timetable.season = season ?? undefined;
    if (isOther) this.forgetMatches();
    this.clock.update();
    const [told, dated] = [season?.phase, this.phase?.name];
    if (told && told !== dated) App.log.warn(`服务端给的阶段${told}和客户端的阶段${dated ?? ''}不一致`);
  }

  private forgetMatches(): void {
    this.races.forget();
    this.formerRaces.forget();
    this.ownMatch = this.guess = undefined;
    this.isMatchStale = this.isGuessStale = true;
  }

  private load(): void {
    this.fetch();
    this.refresh();
  }

  /** Asks for what the season may have changed. */
  private refresh(): void {
    if (!this.isOpen) return;
    this.askRank();
    this.askGuess();
    FightingPlatformNetCmd.ins.getPreTop();
  }

  private onRanking(page: { askerRankInfo?: { rank: number } | null } | undefined): void {
    const rank = page?.askerRankInfo?.rank;
    if (!this.info || rank === undefined || rank === this.info.rank) return;
    this.info.rank = rank;
    this.updateModel(FightingPlatformMsg.INFO);
  }

  private onStep(now = '', before = ''): void {
    this.isMatchStale = true;
    if (phaseIn(now) !== phaseIn(before)) {
      if (this.isUnlocked && this.phase === Phase.PREPARE_END) FightingPlatformNetCmd.ins.getCanJoin();
      this.refresh();
    }
    this.updateModel(FightingPlatformMsg.STEP);
  }
}

/** The last round has two matches. */
export const isForThirdPlace = ({ groupId }: RaceMatch) => groupId === 2;

const phaseIn = (step: string) => step.split(' ')[0];
