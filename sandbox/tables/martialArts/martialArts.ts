/** The martial arts of the sample tables: several tables speak of them. */
export interface MartialArt {
  id: number;
  name: string;
  type: string;
  /** Star with which it begins; it decides the quality. */
  star: number;
  skill: string;
  desc: string;
  /** Damage of the skill as a share of the attack. */
  power: number;
  cdMs: number;
}

const art = (
  id: number,
  name: string,
  type: string,
  star: number,
  skill: string,
  power: number,
  cdMs: number,
  desc: string,
): MartialArt => ({ id, name, type, star, skill, power, cdMs, desc });

export const MARTIAL_ARTS: readonly MartialArt[] = [
  art(1, '听雨剑法', 'JIAN', 1, '细雨无声', 1.6, 6000, '剑势绵密如春雨，连绵不绝。'),
  art(2, '断水刀法', 'DAO', 1, '抽刀断水', 1.9, 7000, '一刀既出，江流为之一断。'),
  art(3, '伏虎拳', 'QUAN', 1, '猛虎下山', 1.7, 6000, '拳风刚猛，伏虎降魔。'),
  art(4, '破阵枪', 'QIANG', 2, '横扫千军', 1.4, 8000, '枪出如龙，一扫三军。'),
  art(5, '流云飞针', 'AN', 2, '漫天花雨', 1.3, 5000, '飞针如雨，防不胜防。'),
  art(6, '寒江独钓', 'JIAN', 3, '孤舟蓑笠', 2.4, 10000, '剑意如寒江之雪，凛然入骨。'),
  art(7, '烈阳掌', 'QUAN', 3, '金乌西坠', 2.6, 11000, '掌力炽烈，触之如焚。'),
  art(8, '惊鸿剑舞', 'JIAN', 4, '翩若惊鸿', 3.2, 14000, '剑影婆娑，见者忘身在杀局。'),
  art(11, '踏雪无痕', 'QING_GONG', 2, '踏雪', 0, 12000, '行于雪上而不留痕迹。'),
  art(12, '静水心法', 'XIN_FA', 2, '止水', 0, 15000, '心如止水，内息自生。'),
];

export const MAX_STAR = 8;
