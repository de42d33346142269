import { rows } from '#tables/core/TableWriter';
import { HangChapterSettingLO } from '#tables/hang/HangChapterSettingLO';

export default rows(HangChapterSettingLO, [
  {
    id: 1,
    name: '第一章',
    title: '初入江湖',
    desc: '青石镇外，_少年执剑而来',
    mapId: 'DJ',
    chapterReward: '0_1_100,2_1401_1',
  },
  {
    id: 2,
    name: '第二章',
    title: '烟雨江南',
    desc: '画舫灯影，_暗藏刀光',
    mapId: 'DJ',
    chapterReward: '0_1_100,2_1401_1',
  },
  {
    id: 3,
    name: '第三章',
    title: '大漠孤烟',
    desc: '黄沙漫漫，_驼铃声断',
    mapId: 'DJ',
    chapterReward: '0_1_200,2_1401_2',
  },
  {
    id: 4,
    name: '第四章',
    title: '雪岭问剑',
    desc: '千山雪尽，_一剑光寒',
    mapId: 'DJ',
    chapterReward: '0_1_200,2_1401_2',
  },
]);
