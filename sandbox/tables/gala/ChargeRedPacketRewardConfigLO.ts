import { rows } from '#tables/core/TableWriter';
import { ChargeRedPacketRewardConfigLO } from '#tables/gala/ChargeRedPacketRewardConfigLO';
import { rowsOf } from '../activity/activityRows';
import { GALA_PACKETS } from './activities';

const upTo = (yuan: number, count: number) => ({ amount: yuan * 100, count });

export default rows(
  ChargeRedPacketRewardConfigLO,
  rowsOf(GALA_PACKETS, [upTo(6, 4), upTo(30, 6), upTo(128, 10), upTo(648, 20)]),
);
