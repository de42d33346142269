import { levelOf } from '../../functions/levels';

/** The mode's own stamina. */
export const TORCH = 72;
export const EXPLORE_COST = `4_${TORCH}_1`;
export const MAP = { columns: 7, rows: 9 } as const;

interface Monster {
  id: number;
  name: string;
  /** A row of `RoleSkinLO`. */
  figure: number;
  level: number;
  /** How strong the monster is beside a bare player of its level. */
  might: number;
  rewards: string;
}

const LEVEL = levelOf('CAVERN');

export const MONSTERS = {
  w: { id: 72_001, name: '洞中饿狼', figure: 101, level: LEVEL, might: 4, rewards: '0_0_60000,2_1104_40' },
  m: { id: 72_002, name: '守宝黑熊', figure: 104, level: LEVEL + 6, might: 6, rewards: '0_0_90000,2_1201_3' },
  t: { id: 72_003, name: '啸月虎王', figure: 105, level: LEVEL + 14, might: 7.5, rewards: '0_1_40,2_1102_10,2_1501_1' },
  g: { id: 72_004, name: '盗洞贼首', figure: 106, level: LEVEL + 20, might: 8, rewards: '0_1_80,2_1103_5,7_3_1' },
} satisfies Record<string, Monster>;

/** What a sign on a floor stands for; the place in this list is the event's id. */
export const EVENTS = [
  { sign: 'b', type: 'RANDOM_REWARD', rewards: '0_0_50000,2_1101_5,7_1_1' },
  { sign: 'B', type: 'RANDOM_REWARD', rewards: '0_1_50,2_1102_10,7_2_1' },
  { sign: 'h', type: 'BLESS' },
  { sign: 'r', type: 'RECOVER', rewards: `4_${TORCH}_6` },
  { sign: 's', type: 'CLEAR_SMOKE' },
  { sign: 'd', type: 'OPEN_DOOR' },
  ...Object.entries(MONSTERS).map(([sign, { figure }]) => ({ sign, type: 'MONSTER', roleId: figure, rewards: '' })),
].map((event, index) => ({ rewards: '', ...event, id: index + 1 }));

/** "@" is the entry, a dot an empty cell. */
export const FLOORS: readonly (readonly string[])[] = [
  ['..Bdt.b', '.h..w..', '.....s.', '..m...r', '...b...', '.s...w.', 'r..h...', '..w...b', '...@...'],
  ['B..m..d', '..s...g', 'h...b..', '..t...m', '...r...', 'B...h..', '.m...s.', '..b.w..', '...@..r'],
];

interface Relic {
  icon: string;
  quality: number;
  name: string;
  descs: string[];
  /** By how much the attributes grow in the cavern's battles. */
  gains: Record<string, number>;
}

export const RELICS: readonly Relic[] = [
  { icon: 'tasselled-sword', quality: 5, name: '断岳残剑', descs: ['攻击+20%', '剑气犹存'], gains: { ATTACK: 0.2 } },
  { icon: 'turtle-shell', quality: 2, name: '玄龟甲', descs: ['防御+25%', '刀枪难入'], gains: { DEFEND: 0.25 } },
  { icon: 'lotus', quality: 1, name: '千年雪莲', descs: ['生命+20%', '清香扑鼻'], gains: { HP: 0.2 } },
  {
    icon: 'yin-yang',
    quality: 4,
    name: '太极铜镜',
    descs: ['攻防+12%', '刚柔并济'],
    gains: { ATTACK: 0.12, DEFEND: 0.12 },
  },
  { icon: 'feather', quality: 3, name: '凌波羽', descs: ['身法+15%', '踏雪无痕'], gains: { SPEED: 0.15 } },
];
