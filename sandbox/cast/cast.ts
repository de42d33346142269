import { CastMember, type Guild } from './CastMember';

const NAMES = `
  独孤望岳 燕归来 沈孤鸿 洛青衣 萧别离 顾长风 楚留云 叶知秋 苏幕遮 慕容霜
  陆沉舟 白露寒 谢听澜 江上客 上官无咎 柳含烟 铁笔书生 一剑霜寒十四州 秦无衣 温如玉
  南宫照 唐小棠 裴十二 云中鹤影 韩山石 花解语 司空摘月 莫问归期 程雁回 林疏影
  醉卧沙场 宋青崖 纪晓岫 霍惊雷 阿蛮 段流光 风雪夜归人 尹千觞 夏侯烈 卫红绡
  钟离墨 孟婆汤 方寸心 齐北辰 半壶纱 杜蘅 石敢当 凌波客 易水寒 穆青禾
  烟雨任平生 罗浮生 东篱把酒 祝红药 小楼听雨 关山月 牧笛 卖炭少年 店小二 初出茅庐`;

export const GUILDS: readonly Guild[] = ['听雨楼', '藏剑山庄', '天涯明月阁', '烟波盟', '落霞镖局', '青竹帮'].map(
  (name, index) => ({ id: index + 1, name, backgroundId: 7 + (index % 3), colorId: 13 + index, icon: 1 + index }),
);

/** The other players of ranks, friends, chat and opponents, the strongest first. Every seventh has no guild. */
export const CAST: readonly CastMember[] = NAMES.trim()
  .split(/\s+/)
  .map((name, place) => new CastMember(place, name, GUILDS[place % (GUILDS.length + 1)] ?? null));

export function castMember(id: string | number): CastMember | undefined {
  return CAST.find((member) => member.id === String(id));
}

/** Fair opponents: those whose level is nearest, the strongest first. */
export function castNear(level: number, count: number): CastMember[] {
  const distance = (member: CastMember) => Math.abs(member.level - level);
  const nearest = [...CAST].sort((a, b) => distance(a) - distance(b)).slice(0, count);
  return nearest.sort((a, b) => a.place - b.place);
}
