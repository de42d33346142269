import { rows } from '#tables/core/TableWriter';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { OPENING_LEVEL, TICKET } from '../darts/weapons';
import { SOUL_LEVEL, SOUL_SAND } from '../gear/souls';
import { IMMORTAL_LEVEL, VISITING_CARD } from '../immortal/immortals';
import { PetItem } from '../pet/companions';
import { Item } from '../superPet/beasts';
import { END_OF_ROAD } from '../tasks/road';
import { WING_FOOD, WING_LEVEL, WING_STAGE_PILL } from '../wing/wings';
import { daily, forever, fromLevel, monthly, shelf, weekly } from './goods';

export default rows(GoodsSettingLO, [
  ...shelf('MALL_ENTER', 1, [
    { rewards: '2_1304_1', ...daily(1) },
    { rewards: '2_1302_1', costs: '0_1_680', discount: '5', ...weekly(1) },
    { rewards: '2_1103_1', costs: '0_1_200' },
    { rewards: '2_1401_1', costs: '0_1_280', discount: '8' },
    { rewards: '2_1001_10', costs: '0_1_50', ...daily(5) },
    { rewards: '2_1002_5', costs: '0_1_120', ...daily(3) },
    { rewards: '2_1303_1', costs: '0_1_70', ...daily(10) },
    { rewards: '2_1305_1', costs: '0_1_60', ...daily(10) },
    { rewards: '2_1003_1', costs: '0_1_500', discount: '7', ...weekly(3), ...fromLevel(30) },
    { rewards: '2_1901_1', costs: '0_1_1200', ...monthly(2), ...fromLevel(50) },
    { rewards: '2_1602_1', costs: '0_1_18888', ...forever(1), ...fromLevel(150) },
  ]),
  ...shelf('MALL_COPPER', 21, [
    { rewards: '2_1001_1', costs: '0_0_200' },
    { rewards: '2_1104_20', costs: '0_0_3000', ...daily(20) },
    { rewards: '2_1101_5', costs: '0_0_5000', ...daily(10) },
    { rewards: '2_1102_5', costs: '0_0_12000', discount: '9', ...daily(5) },
    { rewards: '2_1501_1', costs: '0_0_20000', ...daily(3) },
    { rewards: '2_1701_1', costs: '0_0_8000', ...weekly(20), ...fromLevel(20) },
    { rewards: '2_1801_1', costs: '0_0_15000', ...weekly(10), ...fromLevel(40) },
  ]),
  ...shelf('MALL_BLACK', 41, [
    { rewards: '2_1003_1', costs: '0_1_300', discount: '4', limit: 1 },
    { rewards: '2_1211_5', costs: '0_1_240', discount: '6', limit: 1 },
    { rewards: '2_1103_3', costs: '0_1_420', discount: '7', limit: 2 },
    { rewards: '2_1212_5', costs: '0_0_88000', limit: 1 },
    { rewards: '2_1201_10', costs: '0_0_36000', discount: '8', limit: 1 },
    { rewards: '2_1402_1', costs: '0_1_100', limit: 3 },
    { rewards: '2_1213_2', costs: '0_0_60000', limit: 2 },
    { rewards: '2_1401_2', costs: '0_1_350', discount: '5', limit: 1 },
    { rewards: '2_1104_100', costs: '0_0_10000', limit: 5 },
    { rewards: '2_1301_3', costs: '0_0_25000', limit: 2 },
  ]),
  ...shelf('MALL_CARAVAN', 61, [
    { rewards: '2_1105_2', costs: '0_1_480', discount: '6', limit: 1 },
    { rewards: '2_1304_3', costs: '0_1_150', limit: 2 },
    { rewards: '2_1501_5', costs: '0_0_80000', discount: '8', limit: 1 },
    { rewards: '2_1702_1', costs: '0_1_80', limit: 3 },
    { rewards: '2_1002_10', costs: '0_1_180', discount: '7', limit: 1 },
    { rewards: '2_1801_5', costs: '0_0_50000', limit: 2 },
    { rewards: '2_1402_2', costs: '0_1_160', limit: 1 },
    { rewards: '2_1601_1', costs: '0_1_980', discount: '5', limit: 1 },
  ]),
  ...shelf('MALL_ARENA', 81, [
    { rewards: '2_1003_1', costs: '3_1_800', ...weekly(2) },
    { rewards: '2_1211_5', costs: '3_1_600', discount: '8', ...weekly(4) },
    { rewards: '2_1401_1', costs: '3_1_300', ...daily(1) },
    { rewards: '2_1102_10', costs: '3_1_100', ...daily(5) },
    { rewards: '2_1801_2', costs: '3_1_120', ...daily(5) },
    { rewards: '0_0_20000', costs: '3_1_50' },
    { rewards: '2_1601_1', costs: '3_1_12000', ...forever(1), ...fromLevel(130) },
  ]),
  ...shelf('MALL_CORPS', 101, [
    { rewards: '2_1105_1', costs: '3_3_500', ...weekly(2) },
    { rewards: '2_1103_1', costs: '3_3_300', ...weekly(5) },
    { rewards: '2_1213_1', costs: '3_3_200', ...daily(2) },
    { rewards: '2_1702_1', costs: '3_3_150', ...daily(3) },
    { rewards: '2_1501_1', costs: '3_3_80', ...daily(5) },
    { rewards: '2_1104_50', costs: '3_3_40' },
  ]),
  // What gathers in every bag pays here for what is always short.
  ...shelf('MALL_BARTER', 121, [
    { rewards: `2_${TICKET}_10`, costs: '2_1103_20', ...daily(5), ...fromLevel(OPENING_LEVEL) },
    { rewards: `2_${SOUL_SAND}_100`, costs: '2_1103_10', ...daily(5), ...fromLevel(SOUL_LEVEL) },
    { rewards: `2_${WING_STAGE_PILL}_1`, costs: `2_${WING_FOOD}_50`, ...daily(2), ...fromLevel(WING_LEVEL) },
    { rewards: '2_1102_10', costs: '2_1101_10', ...daily(5) },
    { rewards: `2_${WING_FOOD}_25`, costs: '2_1002_10', ...daily(5), ...fromLevel(WING_LEVEL) },
    { rewards: `2_${SOUL_SAND}_50`, costs: '2_1104_50', ...daily(5), ...fromLevel(SOUL_LEVEL) },
    { rewards: `2_${Item.FOOD}_50`, costs: '2_1001_10', ...daily(5), ...fromLevel(45) },
    { rewards: '2_1401_2', costs: '2_1003_2', ...daily(5) },
    { rewards: `2_${Item.FOOD}_50`, costs: '2_1105_5', ...daily(3), ...fromLevel(45) },
    { rewards: '2_1102_20', costs: '2_1001_20', ...daily(5) },
    { rewards: `2_${WING_FOOD}_20`, costs: '0_0_200000', ...daily(3), ...fromLevel(END_OF_ROAD) },
    { rewards: `2_${SOUL_SAND}_100`, costs: '0_0_300000', ...daily(3), ...fromLevel(END_OF_ROAD) },
    { rewards: `2_${Item.FOOD}_100`, costs: '0_0_300000', ...daily(3), ...fromLevel(END_OF_ROAD) },
    // A veteran's stores
    { rewards: '2_1921_100', costs: '2_1104_1000', ...daily(3), ...fromLevel(120) },
    { rewards: `2_${PetItem.WASH}_20`, costs: '0_0_2000000', ...daily(3), ...fromLevel(120) },
    // Friendly immortals go on giving cards when all have been invited.
    { rewards: '2_1401_1', costs: `2_${VISITING_CARD}_1`, ...daily(5), ...fromLevel(IMMORTAL_LEVEL) },
  ]),
]);
