import { rows } from '#tables/core/TableWriter';
import { HangChapterSettingLO } from '#tables/hang/HangChapterSettingLO';

const CHAPTERS = [
  ['第一章', '初入江湖', '青石镇外竹影深，_少年执剑入红尘', 'zhulin'],
  ['第二章', '烟雨江南', '画舫灯影摇春水，_烟雨深处藏刀光', 'jiangnan'],
  ['第三章', '大漠孤烟', '黄沙漫漫驼铃断，_一骑孤烟出玉关', 'damo'],
  ['第四章', '雪岭问剑', '千山雪满人踪灭，_一剑光寒十九州', 'xueling'],
  ['第五章', '葬剑问心', '万剑无言埋幽谷，_一灯如豆照初心', 'jianzhong'],
] as const;

export default rows(
  HangChapterSettingLO,
  CHAPTERS.map(([name, title, desc, mapId], index) => ({
    id: index + 1,
    name,
    title,
    desc,
    mapId,
    effectURL: `fx_tianqi_${mapId}`,
    sound: `zhangjie_${mapId}`,
    winBg: `vista_${mapId}`,
    chapterReward: `0_1_${100 * (index + 1)},2_1401_${index + 1}`,
  })),
);
