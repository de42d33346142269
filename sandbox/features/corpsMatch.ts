import { CorpsPermissionType } from '#features/guild/CorpsPermissionType';
import type { CorpsMatchCommands, WarInfo } from '#features/guild/war/records';
import { CorpsMatchModuleIdx as Idx } from '#net/protocol/CorpsMatchModuleIdx';
import { CorpsMatchValueConfigLO as Values } from '#tables/guildWar/CorpsMatchValueConfigLO';
import { CorpsMathAchieveConfigLO } from '#tables/guildWar/CorpsMathAchieveConfigLO';
import { CorpsMathCorpsAchieveConfigLO } from '#tables/guildWar/CorpsMathCorpsAchieveConfigLO';
import { battleReport, hasAttackerWon } from '../battles/battleReport';
import { bare, feature, refuse } from '../game/feature';
import { giveAll } from '../game/giveAll';
import type { Player } from '../game/Player';
import type { Things } from '../game/records';
import { HOUR_MS } from '../game/WorldClock';
import { BEST_SCORE, changeOf, type GuildWar, warOf } from '../guild/GuildWar';
import { guildOf } from '../guild/guilds';
import { allowed, ownGuild } from '../guild/ownGuild';
import { defineRanking } from '../ranking/boards';

/** What an attack earns, beside the stars. */
const SPOILS = '3_3_30,2_1103_2';

interface Deeds extends Pick<WarInfo, 'challengeTime' | 'winTimes'> {
  achieveDrawIds: number[];
  corpsAchieveDrawIds: number[];
  /** The round of the lost attacks. */
  round: number;
}

const ownWar = (player: Player): GuildWar => warOf(ownGuild(player), player.world);

function begun(phase: GuildWar['phase'], player: Player): GuildWar {
  const own = ownWar(player);
  return own.phase === phase ? own : refuse('该阶段已结束');
}

/** The lost attacks of this round: those of earlier rounds are forgotten. */
function lostAttacks(deeds: Deeds, { round }: GuildWar): number {
  if (deeds.round !== round) Object.assign(deeds, { round, challengeTime: 0 });
  return deeds.challengeTime;
}

function claim(
  rows: readonly { id: number; rewardList?: Things }[],
  ids: readonly number[],
  drawn: number[],
  reached: number,
  player: Player,
) {
  const due = rows.filter(({ id }) => ids.includes(id) && id <= reached && !drawn.includes(id));
  if (due.length === 0) refuse('没有可领取的奖励');
  drawn.push(...due.map(({ id }) => id));
  return giveAll(
    player,
    due.map(({ rewardList }) => rewardList),
  );
}

/** For stages: a round that began this many hours ago. */
const since = (hours: number) => (_deeds: Deeds, player: Player) => {
  ownWar(player).begin(player.world.now() - hours * HOUR_MS);
};

export default feature<Deeds, CorpsMatchCommands>({
  module: Idx.MODULE,
  state: () => ({ challengeTime: 0, winTimes: 0, achieveDrawIds: [], corpsAchieveDrawIds: [], round: 0 }),
  loginData: () => null,
  stages: {
    veteran(deeds) {
      Object.assign(deeds, { winTimes: 7, achieveDrawIds: [1], corpsAchieveDrawIds: [1] });
    },
    /** A round's phases: members take their places, officers fill the others, all attack, the round is over. */
    warGarrison: since(1),
    warCommand: since(2.5),
    warAttack: since(4),
    warOver: since(18),
  },
  answers: {
    [Idx.GET_MODULE_INFO](deeds, _args, player) {
      const own = ownWar(player);
      own.liveOn();
      const challengeTime = lostAttacks(deeds, own);
      const { winTimes, achieveDrawIds, corpsAchieveDrawIds } = deeds;
      const drawn = { achieveDrawIds: [...achieveDrawIds], corpsAchieveDrawIds: [...corpsAchieveDrawIds] };
      return { activityInfo: own.times, challengeTime, winTimes, corpsWinTimes: own.wins, ...drawn, notStar: false };
    },
    [Idx.GET_MATCH_INFO](_deeds, _args, player) {
      const { own, enemy } = ownWar(player);
      return { owner: own.summary, opponent: enemy.summary };
    },
    [Idx.GET_OPPONENT_INFO](_deeds, { viewSelf }, player) {
      const own = ownWar(player);
      own.liveOn();
      return (viewSelf ? own.own : own.enemy).info;
    },
    [Idx.CHALLENGE](deeds, { fortressId, selectPlayerId }, player) {
      const own = begun('attack', player);
      if (lostAttacks(deeds, own) >= Values.CHALLENGE_TIMES) refuse('挑战次数不足');
      const place = own.enemy
        .find(fortressId)
        ?.players.find(({ defPlayerId }) => `${defPlayerId}` === `${selectPlayerId}`);
      if (!place || place.broken || !own.enemy.isReached(fortressId)) return refuse('该守将已被击败');
      const report = battleReport(player.world, { type: 'CORPS_MATCH', ...own.fightersOf(player, place) });
      const isWin = hasAttackerWon(report);
      deeds[isWin ? 'winTimes' : 'challengeTime']++;
      const { obtainStar, broken } = own.strike(own.own, player.id, place, isWin);
      player.tell('CORPS_MATCH_ATTACK');
      return { obtainStar, battleReport: report, rewardResult: player.give(SPOILS), isBorken: broken };
    },
    [Idx.VIEW_TOTAL_RECORD]: (_deeds, _args, player) => ownWar(player).rounds,
    [Idx.VIEW_RECORD]: (_deeds, _args, player) => ownWar(player).lines,
    [Idx.IN_FORTRESS](_deeds, { fortressId }, player) {
      const own = begun('garrison', player);
      if (own.own.placeOf(player.id)) refuse('已入驻其他据点');
      if (!own.move(player.id, fortressId, player.id)) refuse('入驻人员已满');
    },
    [Idx.OUT_FORTRESS](_deeds, _args, player) {
      if (!begun('garrison', player).move(player.id, undefined, player.id)) refuse('尚未入驻据点');
      return bare(0);
    },
    [Idx.SELECT_IN_FORTRESS](_deeds, { fortressId, selectPlayerIds }, player) {
      allowed(player, CorpsPermissionType.CORPS_FORTRESS_UPDATE_DEF);
      const own = begun('command', player);
      for (const id of selectPlayerIds) {
        if (own.own.placeOf(id)) refuse('该成员已有驻守据点');
        if (!own.move(`${id}`, fortressId, player.id)) refuse('入驻人员已满');
      }
    },
    [Idx.SELECT_OUT_FORTRESS](_deeds, { selectPlayerId }, player) {
      allowed(player, CorpsPermissionType.CORPS_FORTRESS_UPDATE_DEF);
      if (!begun('command', player).move(`${selectPlayerId}`, undefined, player.id)) refuse('该成员并未驻守');
    },
    [Idx.TAB_FORTRESS](_deeds, mark, player) {
      const guild = allowed(player, CorpsPermissionType.CORPS_FORTRESS_UPDATE_DEF);
      const { own } = begun('attack', player);
      own.unmark(mark.fortressId);
      if (mark.isTab && own.marks.length >= Values.MAX_TAB_SIZE) refuse('可标记的据点数已达上限');
      if (mark.isTab) own.marks.push(mark.fortressId);
      guild.company.push(Idx.MODULE, Idx.PUSH_IN_TAB_FORTRESS, mark, player.id);
    },
    [Idx.DRAW_ACHIEVE]({ achieveDrawIds, winTimes }, { achieveIds }, player) {
      return claim(CorpsMathAchieveConfigLO.getAll(), achieveIds, achieveDrawIds, winTimes, player);
    },
    [Idx.DRAW_CORPS_ACHIEVE]({ corpsAchieveDrawIds }, { achieveIds }, player) {
      const { wins } = ownWar(player);
      return claim(CorpsMathCorpsAchieveConfigLO.getAll(), achieveIds, corpsAchieveDrawIds, wins, player);
    },
  },
});

defineRanking('CORPS_MATCH', {
  top: BEST_SCORE,
  own(player) {
    const guild = guildOf(player);
    return guild ? warOf(guild, player.world).own.score : 0;
  },
  change: ({ world }, guildId) => changeOf(world, guildId),
});
