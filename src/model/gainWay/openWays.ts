import { App } from '#framework/App';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import type { BaseRewardParser } from '../reward/BaseRewardParser';
import type { GainWay } from './GainWay';

const CHARGE = 'CHARGE';

/** The ways to get more of a thing that may be shown. On a channel without payments the way "CHARGE" is left out. */
export function openWays(parser: BaseRewardParser): readonly GainWay[] {
  const ways = parser.getWays() ?? [];
  return App.config?.checkFlag(ChannelFlag.SH_ON) ? ways.filter(({ type }) => type !== CHARGE) : ways;
}
