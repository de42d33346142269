import { RankType } from '#features/ranking/RankType';
import type { RankEntry } from '#features/ranking/records';
import { KingBattlePhase, PHASE_TABS } from '#features/seekWay/kingBattle/KingBattlePhase';
import type {
  Bet,
  KingBattleCommands,
  KingMatch,
  KingMatches,
  KingRankEntry,
} from '#features/seekWay/kingBattle/records';
import type { Id } from '#framework/requests/Commands';
import { KingBattleModuleIdx as Idx } from '#net/protocol/KingBattleModuleIdx';
import { KingBattleGlobalSettingLO as Setting } from '#tables/seekWay/KingBattleGlobalSettingLO';
import { KingBattleRankRewardSettingLO } from '#tables/seekWay/KingBattleRankRewardSettingLO';
import { laterReport } from '../battles/battleReport';
import type { Fighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import type { CastMember } from '../cast/CastMember';
import { CAST, FELLOWS } from '../cast/cast';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import type { Things } from '../game/records';
import { defineRanking } from '../ranking/boards';
import { honoursSince } from '../ranking/honours';
import { GROUPS, SEEK_POINTS } from '../tables/seekWay/season';
import { type Contender, Knockout, type KnockoutMatch } from '../tournament/knockout';
import { kingPhasesOf, rivalsOf, seasonOf, seekGroupOf, timesOf } from '../tournament/season';
import { baseVoOf } from './player';

const SIZE = 512;
const ROUNDS = PHASE_TABS.flat();
/** Where the player is drawn: in the first group of each tab, which is seen first. */
const OWN_PLACE = 127;
/** How long the fights of a round take. */
const FIGHT_MS = 60_000;
/** The winner of a match wins the first and the last bout of three. */
const BOUTS = [true, false, true];
const WORSHIP_REWARDS = '0_1_50,0_0_10000';
/** How often the world honours a champion. */
const WORSHIPPED = 1286;

interface KingBattle {
  dailyWorshipTimes: number;
  /** How often the player has honoured this season's champion. */
  worships: number;
  coins: number;
  /** Until when no new coins can be drawn. */
  coinsUntil: number;
  bets: (Bet & { round: number })[];
  /** What the season's bets have brought. */
  won: number;
  drawRankReward: boolean;
}

interface Contestant extends Contender {
  baseVo(): ReturnType<typeof baseVoOf> & { boundary: number };
  fighter(): Fighter;
}

const ofCast = (member: CastMember): Contestant => ({
  id: member.id,
  fight: member.fight,
  baseVo: () => member.baseVo,
  fighter: () => member.fighter(),
});

const newFiles = () => ({ knockouts: new Map<string, Knockout<Contestant>>(), reports: new Map<string, string>() });

/** The contest of one group, in this season or the one before. The player takes part in that of their own group. */
function knockoutOf(player: Player, group = seekGroupOf(player), isFormer = false): Knockout<Contestant> {
  const { knockouts } = player.world.shared(newFiles);
  const { number, formerGroup } = seasonOf(player);
  const ownGroup = isFormer ? formerGroup : seekGroupOf(player);
  const seed = number - Number(isFormer);
  const key = `${player.id}/${group}/${seed}`;
  const known = knockouts.get(key);
  if (known) return known;
  const rivals = rivalsOf(player, group, ownGroup);
  const members = rivals === CAST ? [...CAST, ...FELLOWS] : rivals;
  const players = [...members].sort((a, b) => b.level - a.level).map(ofCast);
  const fighter = () => playerFighter(player);
  const baseVo = () => baseVoOf(player);
  const own = { id: player.id, fight: baseVo().score, baseVo, fighter };
  if (group === ownGroup) players.splice(OWN_PLACE, 0, own);
  const made = new Knockout(players.slice(0, SIZE), SIZE, 10 * seed + group);
  knockouts.set(key, made);
  return made;
}

const phasesOf = (player: Player) => kingPhasesOf(seasonOf(player));
const dateOf = (player: Player, phase: KingBattlePhase) =>
  phasesOf(player).find(({ name }) => name === phase.name)?.from ?? 0;

function phaseOf(player: Player): string {
  const now = player.world.now();
  return (
    phasesOf(player)
      .filter(({ from }) => from <= now)
      .at(-1)?.name ?? ''
  );
}

const resultTime = (player: Player, round: number) =>
  dateOf(player, ROUNDS[round] ?? KingBattlePhase.STOP) + Setting.START_FIGHT_INTERVAL * 1000 + FIGHT_MS;

const roundsOver = (player: Player) =>
  ROUNDS.filter((_, round) => resultTime(player, round) <= player.world.now()).length;

function sentMatches(player: Player, firstPhase: string, group: number): KingMatches {
  const first = ROUNDS.findIndex(({ name }) => name === firstPhase);
  const over = roundsOver(player);
  const sent: KingMatches = {};
  for (const [step, phase] of ROUNDS.slice(first, first + 3).entries()) {
    const round = first + step;
    // Nobody knows who meets before the last round is over.
    const matches = round <= over ? knockoutOf(player).matches(round, group) : [];
    sent[phase.name] = { [group]: matches.map((match, index) => sentMatch(player, match, round, group, index)) };
  }
  return sent;
}

const battleIdOf = (round: number, group: number, index: number) => 1000 * (round + 1) + 10 * group + index;

const hotOf = (coins: number) => Setting.CURRENT_HOT_PARAM?.calcVal({ COIN: coins }) ?? 0;

/** What all have bet on a side, the player too. */
function coinsOn(player: Player, battleId: number, side: Contestant | undefined, isAttacker: boolean): number {
  if (!side) return 0;
  const bets = player.stateOf(kingBattle).bets;
  const own = bets.find((bet) => Number(bet.battleId) === battleId && `${bet.target}` === side.id);
  return 400 * (1 + ((battleId * (isAttacker ? 7 : 11)) % 23)) + (own?.betAmount ?? 0);
}

function sentMatch(
  player: Player,
  { attacker, defender, isAttackerWin }: KnockoutMatch<Contestant>,
  round: number,
  group: number,
  index: number,
): KingMatch {
  const battleId = battleIdOf(round, group, index);
  const end = round < roundsOver(player);
  const reportOf = (isWon: boolean, bout: number) => {
    const { reports } = player.world.shared(newFiles);
    const key = `${player.id}/${seasonOf(player).number}/${battleId}/${bout}`;
    const make = () =>
      laterReport(player.world, () => ({
        type: 'SEEK_WAY',
        attacker: attacker?.fighter() ?? [],
        defender: defender?.fighter() ?? [],
        winner: isWon ? 'A' : 'D',
      }));
    const address = reports.get(key) ?? make();
    reports.set(key, address);
    return { battleResult: isWon ? 'ATTACK' : 'DEFEND', battleReportUrl: address };
  };
  const hasFought = end && !!attacker && !!defender;
  return {
    battleId,
    attackerId: attacker?.id,
    defenderId: defender?.id,
    attackerShowVo: attacker?.baseVo(),
    defenderShowVo: defender?.baseVo(),
    aBetAmount: coinsOn(player, battleId, attacker, true),
    dBetAmount: coinsOn(player, battleId, defender, false),
    end,
    attackerWin: end && isAttackerWin,
    roundResults: hasFought ? BOUTS.map((isWon, bout) => reportOf(isWon === isAttackerWin, bout)) : [],
  };
}

/** How often the champion has been honoured: never before the last fight is over. */
function worshipsOfChampion(player: Player): number {
  const since = dateOf(player, KingBattlePhase.STOP);
  return honoursSince(since, player.world.now(), WORSHIPPED) + player.stateOf(kingBattle).worships;
}

function rankEntry(player: Player, contestant: Contestant, rank: number): KingRankEntry & { rank: number } {
  const { score: _score, ...vo } = contestant.baseVo();
  return {
    ...vo,
    rank,
    beWorshipTimes: rank === 1 ? worshipsOfChampion(player) : 0,
  };
}

defineRanking(RankType.KING_BATTLE, {
  subKeys: () => GROUPS.map((_, index) => index + 1),
  standings(player, sub) {
    const over = roundsOver(player);
    const ranking = over ? knockoutOf(player, Number(sub) || undefined).rankingAfter(over) : [];
    const entries = ranking.slice(0, 64).map((each, index) => rankEntry(player, each, index + 1));
    const place = ranking.findIndex(({ id }) => id === player.id);
    const own = ranking[place];
    return {
      entries: entries as unknown as RankEntry[],
      own: own && (rankEntry(player, own, place + 1) as unknown as RankEntry),
    };
  },
});

defineRanking(RankType.KING_BATTLE_HOT, {
  /** What the matches say of each player, all rounds together. */
  standings(player, sub) {
    const knockout = knockoutOf(player, Number(sub) || undefined);
    const hots = new Map<Contestant, number>();
    const isDrawn = phaseOf(player) !== '';
    for (const [round, groups] of knockout.rounds.slice(0, isDrawn ? roundsOver(player) + 1 : 0).entries()) {
      for (const [group, matches] of groups.entries()) {
        for (const [index, { attacker, defender }] of matches.entries()) {
          for (const side of [attacker, defender]) {
            const coins = coinsOn(player, battleIdOf(round, group + 1, index), side, side === attacker);
            if (side) hots.set(side, (hots.get(side) ?? 0) + hotOf(coins));
          }
        }
      }
    }
    const entries = [...hots]
      .sort(([, a], [, b]) => b - a)
      .map(([contestant, value], place) => ({ rank: place + 1, value, playerVo: contestant.baseVo() }));
    return { entries, own: entries.find(({ playerVo }) => playerVo.id === player.id) };
  },
});

defineRanking(RankType.KING_BATTLE_BET, {
  // The best of the cast has been right in each round.
  top: (_sub, player) => 400 * roundsOver(player),
  own: (player, sub) =>
    roundsOver(player) > 0 && Number(sub) === seekGroupOf(player) ? player.stateOf(kingBattle).won : 0,
  rivals: (player, sub) => [...rivalsOf(player, Number(sub))].reverse(),
});

/** What happens in the season's king battle, and when. */
export function kingEvents(player: Player): { time: number; run(): void }[] {
  return [
    { time: timesOf(seasonOf(player)).endTime, run: () => beginKingBattle(player) },
    ...ROUNDS.map((_, round) => ({ time: resultTime(player, round), run: () => endRound(player, round) })),
  ];
}

export function beginKingBattle(player: Player): void {
  const state = player.stateOf(kingBattle);
  Object.assign(state, { coins: 0, coinsUntil: 0, bets: [], won: 0, drawRankReward: false, worships: 0 });
  const { endTime: seasonStartDate } = timesOf(seasonOf(player));
  player.push(Idx.MODULE, Idx.PUSH_KING_BATTLE_START, { phase: phaseOf(player) || 'PREPARE', seasonStartDate });
}

function endRound(player: Player, round: number): void {
  player.push(Idx.MODULE, Idx.PUSH_BATTLE_RESULT, null);
  const state = player.stateOf(kingBattle);
  const bets = state.bets.filter((bet) => bet.round === round);
  if (bets.length === 0) return;
  const points = bets.map((bet) => payoutOf(player, bet)).reduce((sum, each) => sum + each, 0);
  state.won += points;
  state.coins = 0;
  player.push(Idx.MODULE, Idx.PUSH_BET_REWARD, player.give(`3_${SEEK_POINTS}_${points}`));
}

/** What a bet pays: the odds on the card when it was right, and a fifth of the stake when it was wrong. */
function payoutOf(player: Player, { battleId, target, betAmount, round }: Bet & { round: number }): number {
  const group = Math.floor((Number(battleId) % 1000) / 10);
  const match = knockoutOf(player).matches(round, group)[Number(battleId) % 10];
  const winner = match?.isAttackerWin ? match.attacker : match?.defender;
  if (winner?.id !== `${target}`) return Math.ceil(betAmount / 5);
  const coins = coinsOn(player, Number(battleId), winner, !!match?.isAttackerWin);
  return betAmount * Math.floor(Setting.CURRENT_BET_PARAM?.calcVal({ HOT: hotOf(coins) }) ?? 1);
}

/** Gives the reward for the player's place, once, when all rounds are over. */
export function takePlaceReward(player: Player): Things {
  const state = player.stateOf(kingBattle);
  if (state.drawRankReward || roundsOver(player) < ROUNDS.length) return undefined;
  const rank = knockoutOf(player)
    .rankingAfter(ROUNDS.length)
    .findIndex(({ id }) => id === player.id);
  const rows = KingBattleRankRewardSettingLO.getMulti(['type'], [seekGroupOf(player)]);
  const band = rank < 0 ? undefined : rows.filter((row) => row.rank <= rank + 1).at(-1);
  if (!band) return undefined;
  state.drawRankReward = true;
  return band.rewards;
}

function coinsOf(state: KingBattle, world: GameWorld): number {
  return state.coinsUntil > world.now() ? state.coins : 0;
}

/** The match, if it still takes bets. */
function matchFor(player: Player, battleId: Id) {
  const number = Number(battleId);
  const round = Math.floor(number / 1000) - 1;
  const match = knockoutOf(player).matches(round, Math.floor((number % 1000) / 10))[number % 10];
  if (!match || round < roundsOver(player)) refuse('本轮竞猜已结束');
  return { match, round };
}

const kingBattle = feature<KingBattle, KingBattleCommands>({
  module: Idx.MODULE,
  state: () => ({
    dailyWorshipTimes: 0,
    worships: 0,
    coins: 0,
    coinsUntil: 0,
    bets: [],
    won: 0,
    drawRankReward: false,
  }),
  loginData({ dailyWorshipTimes }, player) {
    const { endTime } = timesOf(seasonOf(player));
    const hasBegun = endTime <= player.world.now();
    return {
      currentPhase: hasBegun ? phaseOf(player) : null,
      seasonStartDate: hasBegun ? endTime : 0,
      dailyWorshipTimes,
      seaElectionFightTimes: 0,
      canJoin: hasBegun,
    };
  },
  newDay(state) {
    state.dailyWorshipTimes = 0;
  },
  answers: {
    [Idx.GET_PLAYER_INFO]: (state, _args, player) => ({
      phase: phaseOf(player),
      betCoinCount: coinsOf(state, player.world),
      betCoinInvalidTime: state.coinsUntil,
      drawRankReward: state.drawRankReward,
    }),
    [Idx.GET_CAN_JOIN]: () => true,
    [Idx.GET_CURRENT_BAT_COINS]: (state, _args, player) => coinsOf(state, player.world),
    [Idx.GET_BET_INFO]: () => null,
    [Idx.GET_RANK_LIST]: () => null,
    [Idx.GET_BET_RECORD]: ({ bets }) => (bets.length > 0 ? bets.map(({ round: _round, ...bet }) => bet) : null),
    [Idx.GET_KING_BATTLE_RECORD]: (_state, { phase, group }, player) => sentMatches(player, phase, group),
    [Idx.DRAW_BET_COIN](state, _args, player) {
      const now = player.world.now();
      // In this phase the first players are known already, and the coins last through the whole first round.
      const next =
        phaseOf(player) === KingBattlePhase.PREPARE_END.name
          ? dateOf(player, KingBattlePhase.KING_BATTLE_128)
          : (phasesOf(player).find(({ from }) => from > now)?.from ?? 0);
      if (state.coinsUntil > now) refuse('下阶段开始可领取');
      Object.assign(state, { coins: Setting.CURRENCY_MIN, coinsUntil: next });
      return bare(0);
    },
    [Idx.BET](state, { battleId, targetId, amount }, player) {
      const { match, round } = matchFor(player, battleId);
      const known = state.bets.find((bet) => `${bet.battleId}` === `${battleId}`);
      if (![match.attacker?.id, match.defender?.id].includes(`${targetId}`)) refuse(ErrorCode.NOT_FOUND);
      if (known && `${known.target}` !== `${targetId}`) refuse('您已支持当场比赛');
      if (amount <= 0 || amount > coinsOf(state, player.world)) refuse('当前竞猜币不足');
      state.coins -= amount;
      if (known) known.betAmount += amount;
      else state.bets.push({ battleId, target: targetId, betAmount: amount, round });
      return null;
    },
    [Idx.WORSHIP](state, _args, player) {
      if (state.dailyWorshipTimes >= Setting.WORSHIP_TIMES_LIMIT) refuse('今日点赞次数已达上限');
      state.dailyWorshipTimes++;
      state.worships++;
      return player.give(WORSHIP_REWARDS);
    },
    [Idx.GET_PRE_KING_BATTLE_RECORD](_state, { groupId }, player) {
      if (seasonOf(player).number <= 1) return null;
      const [champion] = knockoutOf(player, groupId, true).rankingAfter(ROUNDS.length);
      return champion ? { playerBaseVo: { ...rankEntry(player, champion, 1), beWorshipTimes: WORSHIPPED } } : null;
    },
    [Idx.DRAW_RANK_REWARD](_state, _args, player) {
      return player.give(takePlaceReward(player) ?? refuse('暂无可领取的奖励'));
    },
    // No season has a sea election, and nobody fights his own match by hand.
    [Idx.GET_CURRENT_BATTLE]: () => ({}),
    [Idx.GET_PLAYER_BATTLE_RECORD]: () => [],
    [Idx.ENTRY_PLAY]: () => bare(0),
    [Idx.EXIT_PLAY]: () => bare(0),
    [Idx.GET_OPPONENT]: () => refuse('已无对战次数'),
    [Idx.SEA_ELECTION_BATTLE]: () => refuse('已无对战次数'),
  },
});

export default kingBattle;
