import { CorpsLevelLimitLO } from '#tables/guild/CorpsLevelLimitLO';
import { playerIdOf } from '../game/accounts';
import type { GuildRecord } from './Guild';

const SERVER = 3;
const FIRST_SERIAL = 900_001;
const NAMES = `
  听雨楼 栖剑山庄 照月阁 烟波盟 落霞镖局 青竹帮 铁衣盟 折花小筑 万仞门 漱玉轩 赤霄堂 半山亭 逐鹿会
  飞云渡 寒江雪 不醉不归 松风寨 四海盟 金刀门 春水阁 长亭社 千机阁 醉仙居 白马义从 停云庄`;
const POSTS = [
  '小楼一夜听春雨，深巷明朝卖杏花。每日捐献，同进同退。',
  '剑在人在。七日不见者，恕不留座。',
  '来者皆是客，留下便是家。',
  '',
  '专治各种不服，帮主请酒！',
];

/** How a guild takes newcomers: anybody, after a look at them, from a level on, or none, since it is full. */
const DOORS = ['open', 'asks', 'level', 'full'] as const;

type Sample = GuildRecord & { door: (typeof DOORS)[number] };

export const GUILD_SAMPLES: readonly Sample[] = NAMES.trim()
  .split(/\s+/)
  .map((name, index) => {
    const level = Math.max(1, 6 - Math.floor(index / 4));
    const door = DOORS[index % DOORS.length] ?? 'open';
    return {
      id: playerIdOf(SERVER, FIRST_SERIAL + index),
      name,
      backgroundId: 7 + (index % 3),
      colorId: 13 + (index % 6),
      icon: 1 + ((index + Math.floor(index / 6)) % 6),
      level,
      exp: 270 * level ** 2,
      post: POSTS[index % POSTS.length] ?? '',
      autoApprove: door === 'open' || door === 'full',
      applyLevelLimit: door === 'level' ? 80 : 0,
      // Just below the last box of the day.
      dailyActive: 590 - 20 * index,
      door,
    };
  });

export function membersWanted({ door, level }: Sample): number {
  const most = CorpsLevelLimitLO.get(level)?.num ?? 0;
  if (door !== 'full') return most - 6 - (level % 3);
  // The greatest guilds are the first that a newcomer is shown: they have a last seat.
  return level > 3 ? most - 1 : most;
}
