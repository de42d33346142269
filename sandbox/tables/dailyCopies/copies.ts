import { levelOf } from '../../functions/levels';
import { figureOf } from '../hang/mainLine';

/** The kind of stamina that a challenge costs. */
export const WARRANT = 4;
export const COPIES = 1;

export const DIFFICULTIES = [
  { id: 'CONSTABLE', diffName: '捕快', color: '#2f6b57', bgImg: 'tab_green01' },
  { id: 'CAPTAIN', diffName: '捕头', color: '#2f5d8a', bgImg: 'tab_blue01' },
  { id: 'MASTER', diffName: '神捕', color: '#7a3f8f', bgImg: 'tab_purple01' },
  { id: 'CHIEF', diffName: '总捕', color: '#b23a2e', bgImg: 'tab_red01' },
];

const OUTLAWS =
  '草上飞 钻天鼠 鬼手七 花蝴蝶 铁臂猿 笑面虎 夜游神 断肠刀 赛无常 千面狐 ' +
  '过山风 水上漂 穿云燕 索命郎 玉罗刹 黑心秤 飞天蜈 三眼狼 独脚盗 血手印 ' +
  '鬼见愁 摄魂铃 无影盗 催命符 毒娘子 一阵风 铁算盘 白骨爪 冷面佛 勾魂使 ' +
  '屠龙手 九头枭 天残客 幽冥主 噬心魔 万里霜 血衣侯 蚀骨仙 千机变 夺命王';

const FIRST_STRENGTH = 20_000;
const GAIN = 1.085;
const CHAPTERS_OF_DIFFICULTY = 10;

/** Each difficulty has ten outlaws. They grow by more than the player does in a day. */
export const CHAPTERS = OUTLAWS.split(' ').map((name, index) => ({
  id: index + 1,
  name,
  difficulty: DIFFICULTIES[Math.floor(index / CHAPTERS_OF_DIFFICULTY)]?.id,
  enemy: 3201 + index,
  figure: figureOf(1 + (index % 4), index % CHAPTERS_OF_DIFFICULTY === 9 ? 9 : 1 + (index % 3)),
  strength: FIRST_STRENGTH * GAIN ** index,
  level: levelOf('COPIES_BREAK') + index,
}));
