import type { BossBoxes, BossGuildEntry, CorpsBossCommands, CorpsBossInfo } from '#features/guild/boss/records';
import { isSameId } from '#framework/isSameId';
import { Schedule } from '#framework/time/Schedule';
import { CorpsBossModuleIdx as Idx } from '#net/protocol/CorpsBossModuleIdx';
import { CorpsBossAchieveConfigLO } from '#tables/guildBoss/CorpsBossAchieveConfigLO';
import { CorpsBossAssistFightConfigLO } from '#tables/guildBoss/CorpsBossAssistFightConfigLO';
import { CorpsBossConfigLO } from '#tables/guildBoss/CorpsBossConfigLO';
import { CorpsBossValueConfigLO as Values } from '#tables/guildBoss/CorpsBossValueConfigLO';
import { battleReport } from '../battles/battleReport';
import { damageOf } from '../battles/damageOf';
import { playerFighter } from '../battles/playerFighter';
import { castMember } from '../cast/cast';
import { feature, refuse } from '../game/feature';
import { giveAll } from '../game/giveAll';
import type { Player } from '../game/Player';
import { MINUTE_MS } from '../game/WorldClock';
import { bossAfter, bossesOf, bossOf, type GuildBoss, shareFought } from '../guild/GuildBoss';
import { guildOf, guildsOf } from '../guild/guilds';
import { ownGuild } from '../guild/ownGuild';
import { defineRanking } from '../ranking/boards';
import { mailUnclaimed } from './mail';

type Day = Required<Pick<CorpsBossInfo, 'challengeTimes' | 'assistFightTimes' | 'damage'>> & {
  drewAchieveIds: number[];
  box: Record<number, number>;
};

const newDay = (): Omit<Day, 'box'> => ({ challengeTimes: 0, assistFightTimes: 0, damage: 0, drewAchieveIds: [] });
const ownBoss = (player: Player): GuildBoss => bossOf(ownGuild(player), player.world);
const boxesOf = ({ box }: Day): BossBoxes => ({ box: { ...box }, challengeRewards: [] });

const isHere = (now: number) => Schedule.previous(Values.START_CRON, now) + Values.DURATION_MINUTE * MINUTE_MS > now;

/** The chests that the damage has opened and nobody has taken. */
const chestsDue = ({ damage, drewAchieveIds }: Day) =>
  CorpsBossAchieveConfigLO.getAll().filter(({ id }) => id <= damage && !drewAchieveIds.includes(id));

const boss = feature<Day, CorpsBossCommands>({
  module: Idx.MODULE,
  state: () => ({ ...newDay(), box: {} }),
  loginData: () => null,
  stages: {
    veteran(day, player) {
      day.box = { 1: 1, 2: 1 };
      const guild = guildOf(player);
      if (!guild || !isHere(player.world.now())) return;
      Object.assign(day, { challengeTimes: 1, assistFightTimes: 1, damage: 620_000 });
      bossOf(guild, player.world).strike(player.id, day.damage, () => {});
    },
    /** The boss has nearly fallen. */
    bossLastBlow(_day, player) {
      ownBoss(player).hp = 100;
    },
  },
  newDay(day, player) {
    const guild = guildOf(player);
    if (guild) bossOf(guild, player.world);
    // Guilds that all players have left begin their day, too, as somebody may come back.
    for (const own of bossesOf(player.world)) own.beginDay(giveChests);
    mailUnclaimed(player, '帮派首领宝箱', chestsDue(day));
    Object.assign(day, newDay());
  },
  answers: {
    [Idx.GET_MODULE_INFO](day, _args, player) {
      const own = ownBoss(player);
      own.liveOn();
      const { buffTimes, assistFightEndTime } = own;
      const { box: _box, ...counts } = day;
      return { ...counts, ...own.health, buffTimes, assistFightEndTime, boxInfo: boxesOf(day) };
    },
    [Idx.ASSIST_FIGHT](day, _args, player) {
      const own = ownBoss(player);
      if (!isHere(player.world.now())) refuse('首领尚未现身');
      if (own.buffTimes >= Values.MAX_ASSIST_FIGHT_TIMES) refuse('鼓舞已达上限');
      const row = CorpsBossAssistFightConfigLO.get(day.assistFightTimes + 1) ?? CorpsBossAssistFightConfigLO.getLast();
      const costs = player.take(row?.costItems);
      day.assistFightTimes++;
      own.inspire(player.id);
      return costs;
    },
    [Idx.CHALLENGE](day, _args, player) {
      const own = ownBoss(player);
      const { world } = player;
      if (!isHere(world.now())) refuse('首领尚未现身');
      if (day.challengeTimes >= Values.MAX_CHALLENGE_TIMES) refuse('挑战次数不足');
      const battle = { type: 'CORPS_BOSS', attacker: playerFighter(player), defender: own.fighter };
      const report = battleReport(world, battle);
      const damage = Math.round(damageOf(report.attackRecorder) * own.factor);
      const row = CorpsBossConfigLO.get(own.bossId);
      day.challengeTimes++;
      day.damage = Math.max(day.damage, damage);
      own.strike(player.id, damage, giveChests);
      player.tell('CORPS_BOSS_ATTACK');
      return { damage, battleReport: report, rewardResults: player.give(row?.rewards) };
    },
    [Idx.VIEW_BOX]: (day) => boxesOf(day),
    [Idx.DRAW_BOX_REWARD](day, _args, player) {
      const chests = Object.entries(day.box).flatMap(([bossId, count]) =>
        Array.from({ length: count }, () => CorpsBossConfigLO.get(bossId)?.bossRewards),
      );
      if (chests.length === 0) refuse('没有可领取的奖励');
      day.box = {};
      return giveAll(player, chests);
    },
    [Idx.DRAW_ACHIEVE_REWARD](day, { ids }, player) {
      const due = chestsDue(day).filter(({ id }) => ids.includes(id));
      if (due.length === 0) refuse('没有可领取的奖励');
      day.drewAchieveIds.push(...due.map(({ id }) => id));
      return giveAll(
        player,
        due.map(({ rewards }) => rewards),
      );
    },
    [Idx.GET_RECORD]: (_day, _args, player) => ownBoss(player).records,
  },
});

/** Gives all members the chest of a boss that has fallen, whoever has felled it. */
export function giveChests(bossId: number, members: readonly Player[]): void {
  for (const member of members) {
    const { box } = member.stateOf(boss);
    box[bossId] = (box[bossId] ?? 0) + 1;
  }
}

defineRanking('CORPS_BOSS', {
  top: (_sub, { world }) => 2_600_000 * shareFought(world.now()),
  own: (player) => player.stateOf(boss).damage,
  /** How often the player has fought today. */
  complete(entry, _sub, player) {
    const { id = 0 } = entry.playerVo ?? {};
    const ofCast = 1 + ((castMember(id)?.place ?? 0) % Values.MAX_CHALLENGE_TIMES);
    return { ...entry, addition: isSameId(id, player.id) ? player.stateOf(boss).challengeTimes : ofCast };
  },
});
defineRanking('CORPS_BOSS_CORPS', {
  top: (_sub, { world }) => 45_000_000 * shareFought(world.now()),
  own(player) {
    const guild = guildOf(player);
    return guild ? bossOf(guild, player.world).total : 0;
  },
  complete(entry, _sub, { world }) {
    const guild = guildsOf(world).find(({ vo }) => vo.id === (entry as BossGuildEntry).corpsId);
    if (!guild) return entry;
    const { seats, players } = guild.company;
    const bossLv = players.length > 0 ? bossOf(guild, world).bossId : bossAfter(entry.value);
    return { ...entry, level: guild.vo.level, memberSize: seats.length, bossLv } as BossGuildEntry;
  },
});

export default boss;
