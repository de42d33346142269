import { RankType } from '#features/ranking/RankType';
import { rateAt } from '#features/worldBoss/phaseRules';
import type { BossDates, FamousBossCommands } from '#features/worldBoss/records';
import { revivePriceOf } from '#features/worldBoss/revivePrice';
import { FamousBossModuleIdx as Idx } from '#net/protocol/FamousBossModuleIdx';
import { FamousBossRankConfigLO } from '#tables/famousBoss/FamousBossRankConfigLO';
import { FamousBossReviveConfigLO } from '#tables/famousBoss/FamousBossReviveConfigLO';
import { FamousConfigSettingLO as Value } from '#tables/famousBoss/FamousConfigSettingLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { DAY_MS, MINUTE_MS, nextHour } from '../game/WorldClock';
import { sumInGuild } from '../guild/guilds';
import { defineRanking, standingsOf } from '../ranking/boards';
import { GATHER_MINUTES, MINUTES, START_HOUR } from '../tables/famousBoss/invasion';
import { BossBattle, demonOf, type Part } from '../worldBoss/BossBattle';
import { startAuction } from './auction';
import { sendMail } from './mail';

interface Hunter extends Part {
  /** The robberies and challenges that are used up today. */
  attackPlayerTimes: number;
  challengeBossTimes: number;
}

const STAMINA_S = 45;

/** The points of the best rival, before the phase's rate. Players who never pay for rising end some places below. */
const POINTS_PER_MINUTE = 1400;

const newPart = () => ({ score: 0, deathTimes: 0, nextReviveTime: 0, log: [], robbed: [] });

/** The event of today, or after it that of tomorrow. */
class Invasion {
  dates!: BossDates;
  readonly battles = new Map<Player, BossBattle>();

  constructor(private readonly world: GameWorld) {
    this.plan(nextHour(world.now(), START_HOUR));
  }

  plan(start: number): void {
    const { world } = this;
    const dates = {
      prepare: start - GATHER_MINUTES * MINUTE_MS,
      start,
      robber: start + MINUTES.robber * MINUTE_MS,
      end: start + MINUTES.end * MINUTE_MS,
      days: Math.floor((world.now() - world.openedAt) / DAY_MS),
    };
    this.dates = dates;
    world.at(dates.end, () => this.dates === dates && this.end());
  }

  get isOpen(): boolean {
    const now = this.world.now();
    return this.dates.start <= now && now < this.dates.end;
  }

  /** The score of the best rival until now. Between two events it is that of the last event. */
  get bestScore(): number {
    const minutes = this.isOpen ? (this.world.now() - this.dates.start) / MINUTE_MS : MINUTES.end;
    let rated = 0;
    for (let minute = 0; minute < minutes; minute++) rated += rateAt(minute + 1) * Math.min(1, minutes - minute);
    return Math.round(POINTS_PER_MINUTE * rated);
  }

  private end(): void {
    const { world } = this;
    const fought = [...this.battles.keys()];
    for (const player of fought) {
      payFor(player);
      world.at(world.now() + (Value.AUCTION_DELAY_TIME_MINUTE ?? 0) * MINUTE_MS, () => startAuction(player));
    }
    this.battles.clear();
    this.plan(nextHour(world.now(), START_HOUR));
    // Until then the rankings show how the last event ended.
    world.at(this.dates.prepare, () => {
      for (const player of fought) Object.assign(player.stateOf(worldBoss), newPart());
    });
  }
}

const newInvasion = (world: GameWorld) => new Invasion(world);
const invasionOf = ({ world }: Player) => world.shared(newInvasion);

function payFor(player: Player): void {
  const rank = standingsOf(player, RankType.FAMOUS_BOSS_PERSONAL).own?.rank ?? 0;
  const row = FamousBossRankConfigLO.getAll()
    .filter((each) => each.rank <= rank)
    .at(-1);
  if (row?.rewards) {
    sendMail(player, {
      title: '天魔已退',
      content: `诛魔一战，少侠名列第${rank}。彩头在此，请笑纳。`,
      rewards: row.rewards,
    });
  }
}

const scoreOf = (player: Player) => player.stateOf(worldBoss).score;
const bestScore = (player: Player) => invasionOf(player).bestScore;
defineRanking(RankType.FAMOUS_BOSS_PERSONAL, { top: (_sub, player) => bestScore(player), own: scoreOf });
defineRanking(RankType.FAMOUS_BOSS_CORPS, {
  top: (_sub, player) => 8 * bestScore(player),
  own: (player) => 5 * bestScore(player) + sumInGuild(player, scoreOf),
});

const startedAgo = (minutes: number) => (_state: Hunter, player: Player) =>
  invasionOf(player).plan(player.world.now() - minutes * MINUTE_MS);

const worldBoss = feature<Hunter, FamousBossCommands>({
  module: Idx.MODULE,
  state: () => ({ attackPlayerTimes: 0, challengeBossTimes: 0, staminaS: STAMINA_S, ...newPart() }),
  loginData: (_state, player) => invasionOf(player).dates,
  stages: {
    /** The next event is announced. */
    bossNear: startedAgo(-60),
    bossGathering: startedAgo(-5),
    bossStarted: startedAgo(1),
    bossRobbing: startedAgo(MINUTES.robber + 1),
    bossEnding: startedAgo(MINUTES.end - 1),
    bossDeadly(state) {
      state.staminaS = 6;
    },
    bossNoChallenges(state) {
      state.challengeBossTimes = Value.BOSS_ATTACK_TIMES ?? 0;
    },
  },
  newDay: (state) => void Object.assign(state, { attackPlayerTimes: 0, challengeBossTimes: 0 }),
  answers: {
    [Idx.INFO]: ({ attackPlayerTimes, challengeBossTimes }, _args, player) => ({
      attackPlayerTimes,
      challengeBossTimes,
      FamousBossDateInfo: invasionOf(player).dates,
    }),
    [Idx.ENTER]: ({ score, deathTimes, nextReviveTime, log, robbed }, _args, player) => ({
      appearenceId: demonOf(invasionOf(player).dates.start),
      historyVoQueue: log,
      historyVos: robbed,
      score,
      deathTimes,
      nextReviveTime,
      attackBossCd: 0,
      robberCd: 0,
    }),
    [Idx.ATTACK_BOSS](state, _args, player) {
      const invasion = invasionOf(player);
      if (!invasion.isOpen) refuse('天魔尚未现身');
      if (state.challengeBossTimes >= (Value.BOSS_ATTACK_TIMES ?? 0)) refuse('今日挑战次数已用完');
      state.challengeBossTimes++;
      const battle = invasion.battles.get(player) ?? new BossBattle(player, state, invasion.dates, invasion.battles);
      invasion.battles.set(player, battle);
      player.world.at(player.world.now() + 200, () => battle.begin());
      return { attackBossCd: 0 };
    },
    [Idx.REVIVE](state, _args, player) {
      const left = state.nextReviveTime - player.world.now();
      const battle = invasionOf(player).battles.get(player);
      if (!battle || battle.isWon) refuse('天魔已伏诛');
      if (left <= 0) refuse('已复活');
      const row = FamousBossReviveConfigLO.get(state.deathTimes) ?? FamousBossReviveConfigLO.getLast();
      const price = row && revivePriceOf(row, left);
      if (!price) refuse(ErrorCode.NOT_FOUND);
      const costs = player.take(price);
      battle.rise();
      return costs;
    },
  },
});
export default worldBoss;
