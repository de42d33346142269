export const OPEN_LEVEL = 28;
export const LAST_STAGE = 3;

/** The four slots, each with the attributes that its pieces have for one point of strength. */
export const SLOTS = [
  { name: '起手式', icon: 'high-kick', attrs: { ATTACK: 1, HP: 4 } },
  { name: '进手式', icon: 'fist', attrs: { ATTACK: 1.2, DEFEND: 0.3 } },
  { name: '守御式', icon: 'shield-reflect', attrs: { HP: 8, DEFEND: 0.5 } },
  { name: '收手式', icon: 'meditation', attrs: { ATTACK: 0.6, HP: 6 } },
].map((slot, index) => ({ ...slot, id: index + 1 }));

/** The schools that pieces come from. The first has no suit, and leaves to chance what its pieces become. */
export const SCHOOLS = [
  {
    qualities: [1, 2],
    moves: [
      ['仙人指路', 'high-kick', '江湖上人人会使，使得好的却不多。'],
      ['黑虎掏心', 'fist', '直来直去，全凭一股狠劲。'],
      ['铁锁横江', 'shield-reflect', '双臂一架，寻常拳脚休想近身。'],
      ['怀中抱月', 'meditation', '收势归元，留三分余力。'],
    ],
  },
  {
    qualities: [2, 3, 4, 5, 6],
    moves: [
      ['白鹤亮翅', 'swan', '一手擎天，一手按地，虚实自分。'],
      ['野马分鬃', 'horse-head', '劲由脊发，连绵不绝。'],
      ['如封似闭', 'yin-yang', '引进落空，四两可拨千斤。'],
      ['抱虎归山', 'ware_tiger-head_amber', '气沉丹田，万象归一。'],
    ],
  },
  {
    qualities: [3, 4, 5, 6],
    moves: [
      ['潜龙出渊', 'sea-dragon', '蓄而不发，发则必中。'],
      ['云龙探爪', 'dragon-breath', '居高下击，势不可当。'],
      ['乌龙摆尾', 'dragon-spiral', '背后来敌，反手即至。'],
      ['神龙归海', 'dragon-orb', '力不使尽，方有后招。'],
    ],
  },
  {
    qualities: [3, 4, 5, 6],
    martialArtsType: 'JIAN',
    moves: [
      ['古松横崖', 'ware_pine-tree_leaf', '剑尖微垂，先礼后兵。'],
      ['秋雁穿云', 'ware_canadian-goose_steel', '一剑既出，有去无回。'],
      ['落叶满阶', 'ware_maple-leaf_amber', '剑影萧萧，风雨不透。'],
      ['孤鹤归巢', 'ware_heron_ice', '一招未老，一招又至。'],
    ],
  },
];

const ITEMS = {
  STONE: 1801,
  NOTES: 1802,
  RELIC: 1803,
  TEA: 1811,
  INCENSE: 1812,
  LOTUS: 1813,
  PAGE: 1821,
  ESSENCE: 1822,
};

export const equipItemId = (name: keyof typeof ITEMS) => ITEMS[name];
export const equipItem = (name: keyof typeof ITEMS, amount: number) => `2_${ITEMS[name]}_${amount}`;

export const equipId = (school: number, quality: number, slot: number) => (school + 1) * 100 + quality * 10 + slot;
export const equipReward = (school: number, quality: number, slot: number) =>
  `1006_${equipId(school, quality, slot)}_1`;

export const attrsOf = (slot: (typeof SLOTS)[number], strength: number) =>
  Object.entries(slot.attrs).map(([type, share]) => ({ type, value: Math.ceil(share * strength) }));

export const upTo = (last: number) => Array.from({ length: last + 1 }, (_, index) => index);

export const numbered = <Row extends object>(rows: readonly Row[]) =>
  rows.map((row, index) => ({ id: index + 1, ...row }));
