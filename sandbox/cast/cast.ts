import { CastMember } from './CastMember';

const NAMES = `
  独孤望岳 燕归来 沈孤鸿 洛云锦 萧远别 顾三更 楚归云 叶逢秋 苏幕遮 慕容霜
  陆沉舟 白露寒 谢听澜 江上客 上官无咎 柳含烟 铁笔书生 一剑霜寒十四州 秦无衣 温如玉
  南宫照 唐小满 裴十二 鹤影渡云 韩山石 花照水 司空问月 莫问前程 程雁回 林疏影
  醉卧沙场 宋青崖 纪出岫 霍惊雷 阿蛮 段流光 风雪夜归人 尹百川 夏侯烈 卫红绡
  钟离墨 孟婆汤 方寸心 齐北辰 半壶茶 杜蘅 石不语 凌波客 易水寒 穆青禾
  烟雨任平生 罗浮客 东篱把酒 祝红药 小楼听雨 关山月 牧笛 卖炭少年 店小二 初出茅庐`;

/** The other players of ranks, friends, chat and opponents, the strongest first. */
export const CAST: readonly CastMember[] = NAMES.trim()
  .split(/\s+/)
  .map((name, place) => new CastMember(place, name));

const FAMILIES = [...'赵钱孙李周吴郑王冯陈卫蒋沈韩杨'];
const GIVEN =
  `大牛 小七 三娘 铁柱 九儿 子敬 守诚 怀瑾 青萍 素心 伯言 长庚 知夏 阿福 玉衡 破虏 问渠 云起 半夏 守拙 归鸿 逐月 听松 寒星 问天 踏雪 无涯 望舒 青鸾`.split(
    ' ',
  );

/** Further players, who fill guilds and large contests beside the cast. */
export const FELLOWS: readonly CastMember[] = GIVEN.flatMap((_given, row) =>
  FAMILIES.map((family, column) => {
    const place = CAST.length + row * FAMILIES.length + column;
    return new CastMember(place, family + GIVEN[(row + column) % GIVEN.length], 52 + ((place * 17) % 49));
  }),
);

const BY_ID = new Map([...CAST, ...FELLOWS].map((member) => [member.id, member]));

export function castMember(id: string | number): CastMember | undefined {
  return BY_ID.get(String(id));
}

/** Fair opponents: those whose level is nearest, the strongest first. */
export function castNear(level: number, count: number, fits = (_member: CastMember) => true): CastMember[] {
  const distance = (member: CastMember) => Math.abs(member.level - level);
  const nearest = CAST.filter(fits)
    .sort((a, b) => distance(a) - distance(b))
    .slice(0, count);
  return nearest.sort((a, b) => a.place - b.place);
}
