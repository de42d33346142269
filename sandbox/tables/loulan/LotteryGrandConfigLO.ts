import { rows } from '#tables/core/TableWriter';
import { LotteryGrandConfigLO } from '#tables/loulan/LotteryGrandConfigLO';
import { art } from '../martialArts/martialArts';
import { bells, EVIL_HUNT, LOULAN_HUNT } from './activities';

const hunt = {
  freeTimes: 1,
  goldLotteryTimes: 20,
  goldCostList: '0_1_200',
  costItemList: bells(1),
  multiTimes: 10,
  recordLimit: 50,
  boostId: 'LOULAN_BOOST_1',
};

export default rows(LotteryGrandConfigLO, [
  {
    ...hunt,
    id: LOULAN_HUNT,
    poolId: 'loulan',
    parentUiid: 'LOULAN_BOX',
    rewards: `${art(25)},${art(8)},2_1302_5,2_1003_2`,
  },
  {
    ...hunt,
    id: EVIL_HUNT,
    poolId: 'evil',
    parentUiid: 'LOULAN_BOX_2',
    bgImg: 'bg_stage_dunes_purple',
    rewards: `${art(26)},${art(21)},2_1602_2,2_1003_2`,
  },
]);
