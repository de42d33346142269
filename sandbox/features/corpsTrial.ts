import { newTrialDay } from '#features/guild/trial/newTrialDay';
import type { CorpsTrialCommands, TrialDay, TrialMember } from '#features/guild/trial/records';
import { CorpsTrialModuleIdx as Idx } from '#net/protocol/CorpsTrialModuleIdx';
import { CorpsTrialBossConfigLO } from '#tables/guildTrial/CorpsTrialBossConfigLO';
import { CorpsTrialValueConfigLO as Values } from '#tables/guildTrial/CorpsTrialValueConfigLO';
import { castMember } from '../cast/cast';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { beginBossBattle, judgeBossBattle } from '../guild/bossBattles';
import { type GuildTrial, trialOf } from '../guild/GuildTrial';
import { guildOf } from '../guild/guilds';
import { ownGuild } from '../guild/ownGuild';
import { personVo } from '../guild/personVo';
import { refundAttempts } from './mail';

const HELP_REWARD = '3_3_10';
/** How long it takes until a friend comes to the aid of a player who looks at the trial. */
const HELP_MS = 45_000;

const ownTrial = (player: Player): GuildTrial => trialOf(ownGuild(player), player.world);

const trial = feature<TrialDay, CorpsTrialCommands>({
  module: Idx.MODULE,
  state: newTrialDay,
  stages: {
    /** The boss has nearly fallen. */
    trialLastBlow(_day, player) {
      ownTrial(player).hp = 100;
    },
    /** Further challenges cost. */
    trialSpent(day) {
      day.challengeTimes = Values.FREE_TIMES;
    },
  },
  newDay(day, player) {
    refundAttempts(player, '帮派试炼', { bought: day.buyChallengeTimes, left: challengesLeft(day) }, priceOf);
    Object.assign(day, newTrialDay());
    const guild = guildOf(player);
    if (guild) trialOf(guild, player.world).helped.clear();
  },
  answers: {
    [Idx.GET_CUR_LEVEL_BOSS](day, _args, player) {
      const own = ownTrial(player);
      own.liveOn();
      if (day.beAssistanceTimes === 0) beHelpedSoon(player);
      return own.vo;
    },
    [Idx.GET_RAN_INFO](_day, { level, from, to }, player) {
      const all = [...ownTrial(player).damagesOf(level)]
        .sort(([, a], [, b]) => b - a)
        .map(([id, damage], index) => ({ id, rank: index + 1, damage, playerVo: personVo(player.world, id) }));
      return { rank: all.slice(from, to), ownerInfo: all.find(({ id }) => id === player.id), maxSize: all.length };
    },
    [Idx.CHALLENGE](day, _args, player) {
      const own = ownTrial(player);
      const { level, boss } = own;
      if (own.hp <= 0) refuse('首领已被击杀');
      if (challengesLeft(day) <= 0) refuse('挑战次数不足');
      const battleInitInfo = beginBossBattle(player, boss, (dealt) => {
        const damage = own.strike(level, player.id, dealt);
        day.challengeTimes++;
        day.totalDamage += damage;
        day.level = level;
        player.tell('CORPS_TRIAL_ATTACK');
        return { damage, level, rewardResults: player.give(CorpsTrialBossConfigLO.get(level)?.attackRewards) };
      });
      return { battleInitInfo };
    },
    [Idx.BUY_CHALLENGE_TIMES](day, _args, player) {
      if (day.buyChallengeTimes >= Values.BUY_TIMES_MAX_LIMIT) refuse('今日购买达到上限');
      if (ownTrial(player).hp <= 0) refuse('首领已被击杀');
      const costs = player.take(priceOf(day.buyChallengeTimes) ?? refuse(ErrorCode.NOT_FOUND));
      day.buyChallengeTimes++;
      return costs;
    },
    [Idx.VIEW_CHALLENGE_RECORD]: (_day, { bossId }, player) => ({ records: ownTrial(player).recordsOf(bossId) }),
    [Idx.VIEW_ASSISTANCE_DATA](_day, _args, player) {
      const datas = ownGuild(player).company.seats.flatMap(({ id, job: jobType }): TrialMember[] => {
        const playerInfo = personVo(player.world, id);
        const beAssistedTimes = helpedTimes(player, id);
        return playerInfo ? [{ playerInfo, jobType, beAssistedTimes }] : [];
      });
      return { datas };
    },
    [Idx.ASSISTANCE](day, { ids }, player) {
      const successIds = ids
        .map(String)
        .filter((id) => id !== player.id && helpedTimes(player, id) < Values.MAX_BE_ASSIST_TIMES)
        .slice(0, Values.MAX_ASSISTANCE_TIMES - day.assistanceTimes);
      for (const id of successIds) help(ownTrial(player), player.id, id, memberOf(player, id));
      day.assistanceTimes += successIds.length;
      // Others may have been faster.
      return { successIds, rewardResults: successIds.length ? player.give(HELP_REWARD, successIds.length) : [] };
    },
    [Idx.VIEW_ASSISTANCE_RECORD]: (_day, _args, player) => ({ records: ownTrial(player).assists }),
  },
  battles: {
    CORPS_TRIAL: (_day, { upload }, player) => judgeBossBattle(player, upload),
  },
});

export default trial;

/** The price of one more challenge after this many bought ones. */
function priceOf(bought: number) {
  const prices = Values.BUY_TIMES_COSTS?.list ?? [];
  return prices[bought] ?? prices.at(-1);
}

function challengesLeft({ beAssistanceTimes, buyChallengeTimes, challengeTimes }: TrialDay): number {
  return Values.FREE_TIMES + beAssistanceTimes + buyChallengeTimes - challengeTimes;
}

function beHelpedSoon(player: Player): void {
  const { company } = ownGuild(player);
  const friend = company.seats.find(({ id }) => castMember(id));
  if (!friend) return;
  company.soon(HELP_MS, friend.id, () => {
    if (player.stateOf(trial).beAssistanceTimes > 0 || !company.seatOf(player.id)) return;
    help(ownTrial(player), friend.id, player.id, player);
  });
}

/** The real player of that id in the same guild. */
function memberOf(player: Player, id: string): Player | undefined {
  return ownGuild(player).company.players.find((each) => each.id === id);
}

/** How often this member of the player's guild was helped today. */
function helpedTimes(player: Player, id: string): number {
  return memberOf(player, id)?.stateOf(trial).beAssistanceTimes ?? ownTrial(player).helped.get(id) ?? 0;
}

/** `player` is who was helped, unless it is one of the cast. */
function help(own: GuildTrial, helperId: string, id: string, player?: Player): void {
  own.assists.push(own.assistOf(helperId, id));
  if (player) {
    player.stateOf(trial).beAssistanceTimes++;
    player.push(Idx.MODULE, Idx.PUSH_BE_ASSIST, null);
  } else own.helped.set(id, (own.helped.get(id) ?? 0) + 1);
}
