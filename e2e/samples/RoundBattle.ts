import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { duel } from '#test/battle/duel';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  BattleRoomMgr.ins.enter(duel());
};
