import type { CorpsSecretCommands, SecretInfo } from '#features/guild/secret/records';
import { CorpsSceretModuleIdx as Idx } from '#net/protocol/CorpsSceretModuleIdx';
import { CorpsSceretConfigValueLO as Values } from '#tables/guildSecret/CorpsSceretConfigValueLO';
import { CorpsSceretRankConfigLO } from '#tables/guildSecret/CorpsSceretRankConfigLO';
import { CorpsSceretRewardConfigLO } from '#tables/guildSecret/CorpsSceretRewardConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { beginBossBattle } from '../guild/bossBattles';
import { type GuildSecret, secretOf, secretsOf } from '../guild/GuildSecret';
import { guildOf } from '../guild/guilds';
import { ownGuild } from '../guild/ownGuild';
import { SECRET_BOSS, STAGE_REWARDS, STAGES } from '../tables/guildSecret/secret';
import { mailUnclaimed, refundAttempts, sendMail } from './mail';

interface Day {
  attackTimes: number;
  buyTimes: number;
  drawSegRewards: number[];
}

const [ATTACKS, PURCHASES] = [5, 5];
const KILL_REWARD = '0_1_200,2_1401_2';

const newDay = (): Day => ({ attackTimes: 0, buyTimes: 0, drawSegRewards: [] });
const ownSecret = (player: Player): GuildSecret => secretOf(ownGuild(player), player.world);

const secret = feature<Day, CorpsSecretCommands>({
  module: Idx.MODULE,
  state: newDay,
  loginData: infoOf,
  stages: {
    veteran(day, player) {
      // A veteran may have no guild, as there are more veterans than guilds.
      const guild = guildOf(player);
      if (!guild) return;
      const own = secretOf(guild, player.world);
      day.attackTimes = 1;
      own.wake();
      own.wearDown(0.4);
      own.strike(player.id, 0.05 * own.life);
    },
    /** Nobody has woken the boss today. */
    secretAsleep(_day, player) {
      ownSecret(player).sleep();
    },
    secretLastBlow(_day, player) {
      ownSecret(player).hp = 100;
    },
  },
  newDay(day, player) {
    // Guilds that all players have left begin their day, too, as somebody may come back.
    for (const own of secretsOf(player.world)) own.beginDay(payOut);
    // Attempts may be left because others have felled the last boss. Those that were bought are paid back.
    const { buyTimes: bought, attackTimes } = day;
    const left = ATTACKS + bought - attackTimes;
    refundAttempts(player, '帮派秘境', { bought, left }, () => Values.BUY_ATTACK_TIMES_COST);
    Object.assign(day, newDay());
  },
  hears(_day, { what }, player) {
    const own = what === 'CORPS_PARTING' && ownSecret(player);
    if (own && own.hp > 0) payChests(own, player);
  },
  answers: {
    [Idx.GET_SCERET_INFO](day, _args, player) {
      ownSecret(player).liveOn();
      return infoOf(day, player);
    },
    [Idx.ATTACK](day, _args, player) {
      // The player may be thrown out before the battle ends.
      const { company } = ownGuild(player);
      const own = ownSecret(player);
      const { openTimes } = own;
      const row = CorpsSceretRewardConfigLO.getMulti(['bossId', 'level'], [SECRET_BOSS.id, own.level])[0];
      if (own.hp <= 0) refuse('秘境首领尚未激活');
      if (day.attackTimes >= ATTACKS + day.buyTimes) refuse('挑战次数不足');
      const battleInitInfo = beginBossBattle(player, own.fighter, (dealt) => {
        day.attackTimes++;
        // By now the boss may have fallen, and the next one have woken.
        const damage = own.openTimes === openTimes ? own.strike(player.id, dealt) : 0;
        const isLast = damage > 0 && own.hp <= 0;
        if (isLast) for (const member of company.players) payOut(own, member);
        const rewardResults = player.give(row?.attackReward);
        return { damage, rewardResults, ...(isLast && { killRewardResult: player.give(KILL_REWARD) }) };
      });
      return { battleInitInfo };
    },
    [Idx.OPEN_SCERET](day, _args, player) {
      const own = ownSecret(player);
      const { job = '' } = ownGuild(player).seatOf(player.id) ?? {};
      if (!['CHIEF', 'VICE_CHIEF'].includes(job)) refuse('权限不足');
      if (own.hp > 0) refuse('秘境首领已经激活');
      if (own.openTimes >= Values.DAILY_OPEN_TIMES) refuse('今日激活已达上限');
      const costs = player.take([Values.OPEN_SCERET_COST ?? refuse(ErrorCode.NOT_FOUND)]);
      own.wake();
      for (const member of ownGuild(player).company.players) member.stateOf(secret).drawSegRewards = [];
      return { corpsSceretInfo: infoOf(day, player), costs };
    },
    [Idx.DRAW_SEG_REWARD](day, { boxId }, player) {
      const own = ownSecret(player);
      if (!isDue(own, day, boxId) || own.hp <= 0) refuse('没有可领取的奖励');
      day.drawSegRewards.push(boxId);
      return player.give(STAGE_REWARDS[boxId] ?? '');
    },
    [Idx.BUY_ATTACK_TIMES](day, { times }, player) {
      if (day.buyTimes + times > PURCHASES) refuse('今日购买达到上限');
      const { hp, openTimes } = ownSecret(player);
      if (hp <= 0 && openTimes >= Values.DAILY_OPEN_TIMES) refuse('今日已没有可挑战的秘境首领');
      const costs = player.take([Values.BUY_ATTACK_TIMES_COST ?? refuse(ErrorCode.NOT_FOUND)], times);
      day.buyTimes += times;
      return costs;
    },
    [Idx.GET_RANK_LIST]: (_day, _args, player) => ownSecret(player).rankItems,
  },
});

export default secret;

function infoOf(day: Day, player: Player): SecretInfo {
  const guild = guildOf(player);
  return { ...day, ...(guild && secretOf(guild, player.world).info) };
}

function isDue({ hp, life }: GuildSecret, { drawSegRewards }: Day, boxId: number): boolean {
  const needed = Object.entries(STAGES).find(([id]) => Number(id) === boxId)?.[1] ?? Number.POSITIVE_INFINITY;
  return !drawSegRewards.includes(boxId) && 100 * (life - hp) >= needed * life;
}

/** Sends by mail what a member has not drawn, once the boss has fallen or its day is over. */
function payOut(own: GuildSecret, member: Player): void {
  payChests(own, member);
  mailPlace(own, member);
}

function payChests(own: GuildSecret, member: Player): void {
  const day = member.stateOf(secret);
  const boxes = Object.keys(STAGE_REWARDS).map(Number);
  const due = boxes.filter((boxId) => isDue(own, day, boxId));
  day.drawSegRewards.push(...due);
  const chests = due.map((id) => ({ rewards: STAGE_REWARDS[id] }));
  mailUnclaimed(member, '秘境宝箱', chests);
}

function mailPlace({ rankItems }: GuildSecret, member: Player): void {
  const places = [...rankItems].sort((a, b) => b.damage - a.damage);
  const place = 1 + places.findIndex(({ playerVo }) => playerVo.id === member.id);
  const band = CorpsSceretRankConfigLO.getAll()
    .filter(({ id }) => id <= place)
    .at(-1);
  if (band)
    sendMail(member, {
      title: '秘境放榜',
      content: `讨伐秘境首领，论伤害，少侠位居第${place}。这份彩头是你的。`,
      rewards: band.rewards,
    });
}
