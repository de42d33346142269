import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { melee } from '#test/battle/duel';
import type { Sample } from '../Sample';

const UNDER_WAY_MS = 7000;

export const sample: Sample = async ({ login }) => {
  await login();
  BattleRoomMgr.ins.enter(melee());
  await TimeWaitFor.WaitForMS(UNDER_WAY_MS);
};
