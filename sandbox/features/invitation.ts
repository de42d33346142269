import type { FissionCommands, FissionInfo } from '#features/invitation/records';
import { FissionModuleIdx as Idx } from '#net/protocol/FissionModuleIdx';
import { FissionAccInviteRewardConfigLO } from '#tables/invitation/FissionAccInviteRewardConfigLO';
import { FissionDailyInviteRewardConfigLO } from '#tables/invitation/FissionDailyInviteRewardConfigLO';
import { FissionValueConfigLO } from '#tables/invitation/FissionValueConfigLO';
import { SmallRoutineConfigLO } from '#tables/invitation/SmallRoutineConfigLO';
import { CAST, castMember } from '../cast/cast';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import type { Things } from '../game/records';
import { mailUnclaimed } from './mail';
import { placeOrder } from './order';

/** This long after each share, one more of the cast has joined and reached the level. */
export const FRIEND_ARRIVES_MS = 10_000;
const FIRST_FRIEND = 30;
const FIRST_SHARE_REWARD = '0_1_50';

type Once = 'drawFirstInvite' | 'drawFirstShare' | 'drawFirstSubscribe' | 'drawCollectReward';

export default feature<FissionInfo, FissionCommands>({
  module: Idx.MODULE,
  state: () => ({
    drawFirstInvite: false,
    drawFirstShare: false,
    dailyInviteTimes: 0,
    drewDailyInviteReward: [],
    drewAccInviteReward: [],
    invitees: [],
    chargeFinishInviteTimes: 0,
    drawFirstSubscribe: false,
    subscribeInfo: {},
    drawCollectReward: false,
  }),
  stages: {
    veteran(info, player) {
      for (let friend = 0; friend < 3; friend++) addFriend(info, player);
      info.drewAccInviteReward = [1];
    },
  },
  newDay(info, player) {
    const { dailyInviteTimes, drewDailyInviteReward } = info;
    const due = FissionDailyInviteRewardConfigLO.getAll().filter(
      ({ id }) => id <= dailyInviteTimes && !drewDailyInviteReward.includes(id),
    );
    mailUnclaimed(player, '邀请奖励', due);
    info.dailyInviteTimes = 0;
    info.drewDailyInviteReward = [];
  },
  answers: {
    [Idx.GET_INVITE_CODE]: (_info, _args, player) => `JH${player.id.slice(-6)}`,
    [Idx.WRITE_INVITE_CODE]: () => {},
    [Idx.INVITE_SUCCESS](info, _args, player) {
      info.dailyInviteTimes++;
      player.world.at(player.world.now() + FRIEND_ARRIVES_MS, () => addFriend(info, player));
    },
    [Idx.GET_FIRST_INVITE]: ({ invitees }) => castMember(`${invitees[0]}`)?.baseVo ?? refuse(ErrorCode.NOT_FOUND),
    [Idx.GET_INVITE_LIST]: ({ invitees }) =>
      invitees.flatMap((id) => castMember(`${id}`) ?? []).map(({ baseVo }) => ({ playerBaseVo: baseVo })),
    [Idx.CHARGE_FINISH_INVITE]: (info, _args, player) =>
      placeOrder(player, FissionValueConfigLO.INVITE_CHARGE_ID, () => void info.chargeFinishInviteTimes++),
    [Idx.SUBSCRIBE]({ subscribeInfo }, { type, params }) {
      subscribeInfo[type] = params.subscribe;
      return bare(0);
    },
    [Idx.DRAW_FIRST_INVITE_REWARD]: once('drawFirstInvite', () => FissionValueConfigLO.FIRST_REWARD),
    [Idx.DRAW_FIRST_SHARE_REWARD]: once('drawFirstShare', () => FIRST_SHARE_REWARD),
    [Idx.DRAW_FIRST_SUBSCRIBE_REWARD]: once('drawFirstSubscribe', () => FissionValueConfigLO.SUBSCRIPTION_REWARDS),
    [Idx.DRAW_COLLECT_REWARD]: once('drawCollectReward', () => SmallRoutineConfigLO.get('ENSHRINE')?.rewards),
    [Idx.DRAW_DAILY_INVITE_REWARD](info, { dailyInviteId }, player) {
      markDrawn(info.drewDailyInviteReward, dailyInviteId, info.dailyInviteTimes);
      return player.give(FissionDailyInviteRewardConfigLO.get(dailyInviteId)?.rewards);
    },
    [Idx.DRAW_ACC_INVITE_REWARD](info, { accInviteId }, player) {
      markDrawn(info.drewAccInviteReward, accInviteId, info.invitees.length);
      return player.give(FissionAccInviteRewardConfigLO.get(accInviteId)?.rewards);
    },
  },
});

function addFriend({ invitees }: FissionInfo, player: Player): void {
  const friend = CAST[FIRST_FRIEND + invitees.length];
  if (!friend) return;
  invitees.push(friend.id);
  player.push(Idx.MODULE, Idx.PUSH_INVITE_ARRIVE_LEVEL, friend.id);
}

function once(flag: Once, rewards: () => Things) {
  return (info: FissionInfo, _args: unknown, player: Player) => {
    if (info[flag]) refuse('奖励已经领取');
    info[flag] = true;
    return player.give(rewards());
  };
}

function markDrawn(drawn: number[], threshold: number, progress: number): void {
  if (progress < threshold) refuse('人数尚未达标');
  if (drawn.includes(threshold)) refuse('奖励已经领取');
  drawn.push(threshold);
}
