import { Int, Reward, table } from '../core/table';

/** Red packets for charges; the id is the activity's. */
export const ChargeRedPacketBaseConfigLO = table('ChargeRedPacketBaseConfigLO', {
  id: Int,
  /** Minutes in which a packet has to be sent. */
  expireTime: Int,
  /** Minutes in which its shares can be drawn. */
  drawTime: Int,
  /** What is in the packets. */
  reward: Reward,
});
