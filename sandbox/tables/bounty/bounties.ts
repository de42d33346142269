/** Wanted men: the level that lets a player look for them, their skeleton, and the figure of their followers. */
const WANTED: [name: string, unlockLevel: number, model: string, follower: number][] = [
  ['花面灵狐', 88, 'role_assassin', 1103],
  ['黑风寨主', 90, 'role_bandit_chief', 1103],
  ['太湖蛟龙', 93, 'role_pirate_chief', 1201],
  ['血刃屠夫', 96, 'role_raider', 1302],
  ['大漠独枪', 100, 'role_lancer', 1301],
  ['雪岭飞鹰', 104, 'role_hunter', 1403],
  ['白首剑客', 109, 'role_sword_demon', 1402],
  ['守陵老祖', 115, 'role_tomb_guard', 1501],
  ['葬剑邪灵', 122, 'role_sword_spirit', 1501],
  ['蜀中弃徒', 130, 'role_exile', 1202],
  ['冥河渡客', 138, 'role_pirate', 1202],
  ['九幽剑姬', 146, 'role_nether_lady', 1501],
  ['断水狂刀', 154, 'role_wild_sabre', 1301],
  ['暗宫左使', 162, 'role_palace_envoy', 1202],
];

export const ORDERS = WANTED.map(([name, unlockLevel, model, follower], index) => {
  const id = index + 1;
  return { id, name, unlockLevel, model, figure: 8800 + id, follower };
});

const DIFFICULTY_NAMES = ['寻常', '凶悍', '绝命'];

/** The next difficulty needs the one before; the first of a bounty needs the first of the bounty before. */
export const DIFFICULTIES = ORDERS.flatMap((order) =>
  DIFFICULTY_NAMES.map((name, grade) => {
    const id = 10 * order.id + grade + 1;
    const lastPassId = grade > 0 ? id - 1 : order.id > 1 ? id - 10 : -1;
    return { id, order, grade, name, lastPassId, boss: 7000 + id, follower: 7500 + id };
  }),
);
