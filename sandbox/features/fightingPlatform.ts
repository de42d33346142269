import {
  FINAL_ROUNDS,
  GROUP_ROUNDS,
  FightingPlatformPhase as Phase,
} from '#features/fightingPlatform/FightingPlatformPhase';
import type {
  FightingPlatformCommands,
  GuessInfo,
  GuessRecord,
  OwnMatch,
  OwnMatchRecord,
  PlatformInfo,
  RaceMatch,
  RaceMatches,
  Contestant as SentContestant,
} from '#features/fightingPlatform/records';
import { RankType } from '#features/ranking/RankType';
import type { Id } from '#framework/requests/Commands';
import { FightingPlatformModuleIdx as Idx } from '#net/protocol/FightingPlatformModuleIdx';
import { FightingPlatformGlobalSettingLO as Setting } from '#tables/fightingPlatform/FightingPlatformGlobalSettingLO';
import { FightingPlatformRankConfigLO } from '#tables/fightingPlatform/FightingPlatformRankConfigLO';
import { bare, feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { MINUTE_MS } from '../game/WorldClock';
import { defineRanking, standingsOf } from '../ranking/boards';
import { honoursSince } from '../ranking/honours';
import { mailPlaceReward } from '../ranking/mailPlaceReward';
import { PLATFORM_POINTS } from '../tables/fightingPlatform/season';
import {
  type Contestant,
  type ContestMatch,
  contestOf,
  type PlatformContest,
  ROUNDS,
} from '../tournament/PlatformContest';
import { sendMail } from './mail';

const WORSHIP_REWARDS = '0_1_50,0_0_20000';
/** How often others worship last season's best. */
const WORSHIPPED = [532, 318, 207];
const SEMI_FINAL = ROUNDS.indexOf(Phase.BATTLE_2);

interface Guess {
  phase: Phase;
  target: string;
  amount: number;
}

interface Platform {
  /** The number of the latest plan: events that were planned before a season was moved are void. */
  plan: number;
  coins: number;
  /** The guesses whose coins were taken. */
  drawn: string[];
  guesses: Guess[];
  /** The players whom this one has honoured today, and in the whole season. */
  worships: Id[];
  honoured: Id[];
}

defineRanking(RankType.FIGHTING_PLATFORM, {
  standings(player) {
    const contest = contestOf(player);
    // Until a round is over, the last season's places stand.
    const isFormer = contest.roundsOver() === 0;
    const entries = contest
      .ranking(isFormer)
      .map(({ contestant, rank }) => ({ rank, value: rank, playerVo: contestant.baseVo() }));
    return { entries, own: entries.find(({ playerVo }) => playerVo.id === player.id) };
  },
});

function infoOf({ coins, drawn, worships }: Platform, player: Player): PlatformInfo {
  const contest = contestOf(player);
  const { start, end, phase, wins, topRank } = contest;
  return {
    seasonInfo: { seasonStartDate: start, seasonEndDate: end, phase: phase.name },
    rank: contest.rankOf(contest.roundsOver() === 0),
    topRank,
    groupFightingRank: standingsOf(player, RankType.GROUP_FIGHTING_GLORY).own?.rank ?? 0,
    isCanJoin: wins !== null && !phase.isBefore(Phase.PREPARE_END),
    betCoinCount: coins,
    betCoinInvalid: Object.fromEntries(drawn.map((name) => [name, true])),
    dailyWorshipTimes: worships.length,
  };
}

function sentRaces(contest: PlatformContest, firstPhase: string, group: number, isFormer = false): RaceMatches {
  const first = ROUNDS.findIndex(({ name }) => name === firstPhase);
  const over = contest.roundsOver(isFormer);
  const isDrawn = isFormer || !contest.phase.isBefore(Phase.PREPARE_END);
  const tab = ROUNDS.slice(first, first + 3).map((phase, step) => {
    const round = first + step;
    // Nobody knows who meets before the last round is over.
    const matches = isDrawn && round <= over ? contest.matchesOf(round, group, isFormer) : [];
    const sent = matches.map((match, index): RaceMatch => {
      const end = round < over;
      return {
        groupId: round === ROUNDS.length - 1 ? index + 1 : group,
        end,
        attackerWin: end && match.isAttackerWin,
        attackerShowVo: match.attacker?.baseVo(),
        defenderShowVo: match.defender?.baseVo(),
        roundResults: end ? contest.boutsOf(match) : [],
      };
    });
    return [phase.name, { [group]: sent }] as const;
  });
  return Object.fromEntries(tab);
}

function sentContestant(contestant: Contestant): SentContestant {
  const { name, icon, iconOutLine: iconFragmentId, roleId } = contestant.baseVo();
  const fighter = contestant.fighter();
  const { fight } = fighter.units[0].unitModelInfo;
  const units = fighter.units.map(({ unitModelInfo: { unitType }, battleMAInfoVos }) => {
    return { unitType, battleMAInfoVos };
  });
  return { playerId: contestant.id, modelInfo: { roleId, name, fight, icon, iconFragmentId }, units };
}

const hasWon = ({ attacker, isAttackerWin }: ContestMatch, id: string) => isAttackerWin === (attacker?.id === id);

/** The player's match of the present round, or the one that was lost. The third place has a match of its own. */
function ownMatch(player: Player): OwnMatch | null {
  const contest = contestOf(player);
  const { phase, wins, lostRound } = contest;
  if (wins === null || phase.isBefore(Phase.FIRST_GUESS)) return null;
  // During a guess the next round is known.
  const begun = ROUNDS.filter((round) => !phase.isBefore(round)).length - 1 + Number(phase.isGuess);
  const round = lostRound === undefined || lostRound === SEMI_FINAL ? begun : Math.min(begun, lostRound);
  const match = contest.matchOf(round, player.id);
  if (!match) return null;
  const { attacker, defender, isAttackerWin } = match;
  const isFoughtIn = (each: number) => contest.fightTime(ROUNDS[each] as Phase) <= player.world.now();
  const isFought = isFoughtIn(round);
  return {
    phase: phase.name,
    stopPhase: lostRound !== undefined && isFoughtIn(lostRound) ? ROUNDS[lostRound]?.name : null,
    attacker: attacker && sentContestant(attacker),
    defender: defender && sentContestant(defender),
    attackerWin: isFought && isAttackerWin,
    roundResult: isFought ? contest.boutsOf(match) : [],
  };
}

/** The rounds that decide a guess. */
const roundsOf = (guess: Phase) => (guess === Phase.FIRST_GUESS ? GROUP_ROUNDS : FINAL_ROUNDS);

/** The guess that was opened last, and whom it is about. */
function guessInfo({ guesses }: Platform, player: Player): GuessInfo | null {
  const contest = contestOf(player);
  if (contest.phase.isBefore(Phase.FIRST_GUESS)) return null;
  const phase = contest.phase.isBefore(Phase.SECOND_GUESS) ? Phase.FIRST_GUESS : Phase.SECOND_GUESS;
  const groupId = phase === Phase.FIRST_GUESS ? contest.ownGroup : 1;
  const players = contest
    .matchesOf(ROUNDS.indexOf(roundsOf(phase)[0]), groupId)
    .flatMap(({ attacker, defender }) => [attacker, defender])
    .flatMap((each) => (each ? [sentContestant(each)] : []));
  return { phase: phase.name, groupId, players, target: guesses.find((each) => each.phase === phase)?.target };
}

/** A guess with the match that has decided it: the first that the chosen player has lost, else the last one. */
function guessRecord(contest: PlatformContest, { phase, target, amount }: Guess): GuessRecord | undefined {
  const rounds = roundsOf(phase);
  for (const name of rounds) {
    const round = ROUNDS.indexOf(name);
    const match = round < contest.roundsOver() ? contest.matchOf(round, target) : undefined;
    if (!match) return undefined;
    const win = hasWon(match, target);
    if (win && name !== rounds[2]) continue;
    const { attacker, defender } = match;
    const [chosen, opponent] = attacker?.id === target ? [attacker, defender] : [defender, attacker];
    return {
      phase: name.name,
      playerBaseVo: chosen?.baseVo(),
      opponent: opponent?.baseVo(),
      win,
      battleWin: win,
      betAmount: amount,
      roundResult: contest.boutsOf(match),
    };
  }
  return undefined;
}

/** Waits for what the season does next. */
function goOn(state: Platform, player: Player): void {
  const contest = contestOf(player);
  const plan = ++state.plan;
  const push = (command: number) => () => player.push(Idx.MODULE, command, null);
  const events = [
    { time: contest.dateOf(Phase.PREPARE_END), run: () => admit(player) },
    ...ROUNDS.flatMap((round) => [
      // An opponent changes the lineup.
      { time: contest.dateOf(round) + MINUTE_MS, run: push(Idx.PUSH_LINEUP_UPDATE) },
      { time: contest.fightTime(round), run: push(Idx.PUSH_BATTLE_END) },
      { time: contest.resultTime(round), run: () => endRound(state, player, round) },
    ]),
    { time: contest.dateOf(Phase.CLEAR), run: () => paySeason(state, player) },
    { time: contest.end, run: () => beginSeason(state, player) },
  ];
  const event = events.find(({ time }) => time > player.world.now());
  if (!event) return;
  player.world.at(event.time, () => {
    if (state.plan !== plan) return;
    event.run();
    goOn(state, player);
  });
}

/** Places in group fighting decide who takes part. */
function admit(player: Player): void {
  const rank = standingsOf(player, RankType.GROUP_FIGHTING_GLORY).own?.rank ?? 0;
  const isAdmitted = rank > 0 && rank <= Setting.GROUP_FIGHTING_GLORY_RANK_SIZE;
  contestOf(player).wins = isAdmitted ? 'fought' : null;
}

function endRound(state: Platform, player: Player, round: Phase): void {
  player.push(Idx.MODULE, Idx.PUSH_BATTLE_RESULT, null);
  const decided = state.guesses.filter((guess) => guessRecord(contestOf(player), guess)?.phase === round.name);
  for (const guess of decided) payGuess(state, player, guess);
  if (decided.length > 0) player.push(Idx.MODULE, Idx.PUSH_BET, null);
}

/** Pays a guess once it is decided. */
function payGuess(state: Platform, player: Player, guess: Guess): void {
  const record = guessRecord(contestOf(player), guess);
  if (!record) return;
  const times = record.win ? Setting.CURRENT_BET_PARAM_WIN : Setting.CURRENT_BET_PARAM_FAIL;
  state.coins += Math.floor(record.betAmount * times);
}

function paySeason(state: Platform, player: Player): void {
  if (contestOf(player).wins !== null) {
    mailPlaceReward(player, {
      type: RankType.FIGHTING_PLATFORM,
      rows: FightingPlatformRankConfigLO.getAll().map(({ id: rank, rewards }) => ({ rank, rewards })),
      title: '剑荡八荒赛季奖励',
      greeting: '本届剑荡八荒，少侠名列',
    });
  }
  const { coins } = state;
  state.coins = 0;
  if (coins === 0) return;
  sendMail(player, {
    title: '竞猜币兑换',
    content: `本届剑荡八荒余下竞猜币${coins}枚，已尽数兑成八荒令。`,
    rewards: `3_${PLATFORM_POINTS}_${coins}`,
  });
}

function beginSeason(state: Platform, player: Player): void {
  contestOf(player).nextSeason();
  Object.assign(state, { coins: 0, drawn: [], guesses: [], honoured: [] });
  player.push(Idx.MODULE, Idx.PUSH_KING_BATTLE_START, infoOf(state, player).seasonInfo);
}

/** A stage that begins this many minutes after a phase. */
const inPhase =
  (phase: Phase, minutes: number, wins: number | null = ROUNDS.length - 1) =>
  (state: Platform, player: Player): void => {
    contestOf(player).beginIn(phase, minutes);
    contestOf(player).wins = wins;
    for (const guess of [Phase.FIRST_GUESS, Phase.SECOND_GUESS])
      if (guess.isBefore(phase)) guessAt(guess, state, player);
  };

/** The player has put all coins of a guess on who lost the last fight of the group, and then on the champion. */
function guessAt(phase: Phase, state: Platform, player: Player): void {
  const contest = contestOf(player);
  const isFirst = phase === Phase.FIRST_GUESS;
  const [match] = contest.matchesOf(ROUNDS.indexOf(roundsOf(phase)[2]), isFirst ? contest.ownGroup : 1);
  const target = match?.isAttackerWin === isFirst ? match.defender : match?.attacker;
  if (!target) return;
  const guess = { phase, target: target.id, amount: Setting.CURRENCY_MIN };
  state.drawn.push(phase.name);
  state.guesses.push(guess);
  payGuess(state, player, guess);
}

export default feature<Platform, FightingPlatformCommands>({
  module: Idx.MODULE,
  state(player) {
    const state: Platform = { plan: 0, coins: 0, drawn: [], guesses: [], worships: [], honoured: [] };
    // Planned only now, as the player's other stages may still move the season.
    player.world.at(player.world.now(), () => goOn(state, player));
    return state;
  },
  loginData: infoOf,
  stages: {
    /** The player was among the last sixteen of the season before. */
    veteran(_state, player) {
      const contest = contestOf(player);
      contest.formerWins = 2;
      contest.wins = contest.phase.isBefore(Phase.PREPARE_END) ? null : 'fought';
    },
    /** In a minute it is known who takes part. */
    platformCutOff: inPhase(Phase.PREPARE_END, -1),
    platformGuess: inPhase(Phase.FIRST_GUESS, 1),
    /** The lineups are locked in a minute. */
    platformRound: inPhase(Phase.BATTLE_32, 3),
    /** The fights begin in a minute; the player loses this one. */
    platformLoser: inPhase(Phase.BATTLE_16, 4, 1),
    platformFight: inPhase(Phase.BATTLE_16, 6),
    platformOutsider: inPhase(Phase.BATTLE_8, 6, null),
    platformFinalGuess: inPhase(Phase.SECOND_GUESS, 1),
    platformFinal: inPhase(Phase.BATTLE_1, 4),
    platformStop: inPhase(Phase.STOP, 1),
    /** The season ends in a minute. */
    platformClear: inPhase(Phase.CLEAR, -1),
  },
  newDay(state) {
    state.worships = [];
  },
  answers: {
    [Idx.GET_PLAYER_INFO]: (state, _args, player) => infoOf(state, player),
    [Idx.GET_CAN_JOIN]: (_state, _args, player) => contestOf(player).wins !== null,
    [Idx.GET_CURRENT_BATTLE]: (_state, _args, player) => ownMatch(player),
    [Idx.GET_BET_INFO]: (state, _args, player) => guessInfo(state, player),
    [Idx.DRAW_BET_COIN](state, _args, player) {
      const { phase } = contestOf(player);
      if (!phase.isGuess || state.drawn.includes(phase.name)) refuse('暂无可领取的竞猜币');
      state.drawn.push(phase.name);
      state.coins += Setting.CURRENCY_MIN;
      return bare(0);
    },
    [Idx.BET](state, { targetId, amount }, player) {
      const { phase } = contestOf(player);
      const target = `${targetId}`;
      if (!phase.isGuess) refuse('本次竞猜已结束');
      if (state.guesses.some((guess) => guess.phase === phase)) refuse('本次已进行过竞猜');
      const isCandidate = guessInfo(state, player)?.players?.some(({ playerId }) => `${playerId}` === target);
      if (!isCandidate) refuse('请先选择要竞猜的目标');
      if (amount <= 0 || amount > state.coins) refuse('竞猜币不足');
      state.coins -= amount;
      state.guesses.push({ phase, target, amount });
      return null;
    },
    [Idx.GET_KING_BATTLE_RECORD]: (_state, { phase, group }, player) => sentRaces(contestOf(player), phase, group),
    [Idx.GET_PRE]: (_state, { phase, group }, player) => sentRaces(contestOf(player), phase, group, true),
    [Idx.GET_PLAYER_BATTLE_RECORD](_state, _args, player) {
      const contest = contestOf(player);
      const records = ROUNDS.slice(0, contest.roundsOver()).flatMap((phase, round): OwnMatchRecord[] => {
        const match = contest.matchOf(round, player.id);
        if (!match) return [];
        return [
          {
            phase: phase.name,
            attackerVo: match.attacker?.baseVo(),
            defenderVo: match.defender?.baseVo(),
            win: hasWon(match, player.id),
            roundResult: contest.boutsOf(match),
          },
        ];
      });
      return records.reverse();
    },
    [Idx.GET_BET_RECORD]: ({ guesses }, _args, player) =>
      guesses.flatMap((guess) => guessRecord(contestOf(player), guess) ?? []).reverse(),
    [Idx.WORSHIP](state, { targetId }, player) {
      if (state.worships.length > 0) refuse('今日已经膜拜过了');
      state.worships = [targetId];
      state.honoured.push(targetId);
      return player.give(WORSHIP_REWARDS);
    },
    [Idx.GET_PRE_TOP]({ honoured }, _args, player) {
      const contest = contestOf(player);
      return contest
        .ranking(true)
        .slice(0, WORSHIPPED.length)
        .map(({ contestant }, place) => {
          const byOthers = honoursSince(contest.start, player.world.now(), WORSHIPPED[place] ?? 0);
          const own = honoured.filter((id) => `${id}` === contestant.id).length;
          return { playerBaseVo: contestant.baseVo(), worshipNum: byOthers + own };
        });
    },
  },
});
