import { rows } from '#tables/core/TableWriter';
import { ChargeRedPacketBaseConfigLO } from '#tables/gala/ChargeRedPacketBaseConfigLO';
import { GALA_PACKETS } from './activities';

export default rows(ChargeRedPacketBaseConfigLO, [
  { id: GALA_PACKETS, expireTime: 120, drawTime: 60, reward: '0_1_1' },
]);
