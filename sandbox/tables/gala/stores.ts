import { art } from '../martialArts/martialArts';
import { tallies, wine } from './activities';

interface StorePlan {
  storeName: string;
  /** What has to be spent before the store opens. */
  cost?: string;
  goods: { name: string; rewards: string; costItems?: string; dailyLimit?: number; totalLimit?: number }[];
}

export const STORES: readonly StorePlan[] = [
  {
    storeName: '酒肆',
    goods: [
      { name: '掌柜赠酒', rewards: wine(1), dailyLimit: 1 },
      { name: '陈年花雕', rewards: wine(1), costItems: '0_1_50', dailyLimit: 40 },
      { name: '金创药', rewards: '2_1001_5', costItems: tallies(2), dailyLimit: 5 },
      { name: '武学心得', rewards: '2_1102_20', costItems: tallies(4), dailyLimit: 2, totalLimit: 10 },
      { name: '招募令', rewards: '2_1401_1', costItems: tallies(8), totalLimit: 5 },
      { name: '桃花酿', rewards: '2_1501_3', costItems: tallies(3), dailyLimit: 3 },
      { name: '晓露清心丸', rewards: '2_1002_3', costItems: tallies(3), dailyLimit: 3 },
      { name: '寻宝图', rewards: '2_1402_1', costItems: tallies(10), totalLimit: 5 },
      { name: '铜钱', rewards: '0_0_10000', costItems: tallies(1), dailyLimit: -1 },
    ],
  },
  {
    storeName: '绸缎庄',
    cost: '0_1_1000',
    goods: [
      { name: '新客赠礼', rewards: tallies(10), totalLimit: 1 },
      { name: '天蚕丝', rewards: '2_1105_1', costItems: '0_1_120', dailyLimit: 5 },
      { name: '精钢', rewards: '2_1104_10', costItems: tallies(6), dailyLimit: 3 },
      { name: '流觞酒筹', rewards: tallies(5), costItems: '0_1_150', dailyLimit: 4 },
      { name: '掌门赠礼', rewards: '2_1302_1', costItems: tallies(30), totalLimit: 3 },
    ],
  },
  {
    storeName: '兵器铺',
    cost: '0_1_3000',
    goods: [
      { name: '开炉赠礼', rewards: tallies(15), totalLimit: 1 },
      { name: '武学残页', rewards: '2_1101_10', costItems: '0_1_100', dailyLimit: 10 },
      { name: '玄铁', rewards: '2_1103_5', costItems: tallies(8), dailyLimit: 3 },
      { name: '破阵枪', rewards: art(4), costItems: tallies(25), totalLimit: 3 },
      { name: '大还丹', rewards: '2_1003_1', costItems: tallies(15), totalLimit: 5 },
    ],
  },
  {
    storeName: '书坊',
    cost: '0_1_6000',
    goods: [
      { name: '奔雷刀', rewards: art(18), costItems: tallies(60), totalLimit: 2 },
      { name: '紫电青霜', rewards: art(22), costItems: tallies(60), totalLimit: 2 },
      { name: '武学心得', rewards: '2_1102_100', costItems: '0_1_300', dailyLimit: 3 },
      { name: '焚天刀诀', rewards: art(25), costItems: '0_1_2000', totalLimit: 1 },
    ],
  },
  {
    storeName: '珍宝楼',
    cost: '0_1_12000',
    goods: [
      { name: '楼主厚赠', rewards: '2_1302_2', totalLimit: 1 },
      { name: '掌门赠礼', rewards: '2_1302_5', costItems: '0_1_2400', totalLimit: 2 },
      { name: '定海神棍', rewards: art(26), costItems: tallies(120), totalLimit: 1 },
      { name: '天蚕丝', rewards: '2_1105_5', costItems: tallies(20), totalLimit: 5 },
    ],
  },
];
