import { BattleConst } from '#battle/sim/data/BattleConst';
import { SkillPosType } from '#battle/sim/data/SkillEditorConfig';
import { SHBattleRoomMgr } from '#battle/sim/rooms/SHBattleRoomMgr';
import type { BaseBattleScene } from '#battle/view/room/BaseBattleScene';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { App } from '#framework/App';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { duel } from '#test/battle/duel';
import type { Sample } from '../Sample';

const TURN_MS = 3000;

/** The hero shows every martial art in the order of their ids, and last his anger: one every three seconds. */
export const sample: Sample = async ({ root, login }) => {
  await login();
  const info = duel();
  BattleRoomMgr.ins.enter(info);
  while (!SHBattleRoomMgr.ins.getRoom(info.type)?.active) await TimeWaitFor.WaitForFrame(1);
  SHBattleRoomMgr.ins.release(info.type);
  const room = BattleRoomMgr.ins.getBattleRoom(info.type);
  const skillIds = [...MartialArtsConfigLO.getAll().map(({ id }) => `MA_${id}`), 'ANGER'];
  skillIds.forEach((skillId, i) => {
    if (room) App.timer.once((i + 1) * TURN_MS, root, () => cast(room, skillId));
  });
};

async function cast(room: BaseBattleScene, skillId: string): Promise<void> {
  const { attackPlayer: hero, enemyPlayer: foe } = room.unitMgr;
  if (!hero || !foe) return;
  const view = hero.getSkill(skillId);
  const { skillPos, singTime, effect_Effect } = view.skillConfig;
  hero.x = foe.x - (skillPos === SkillPosType.near ? BattleConst.nearDis : BattleConst.midDis);
  void view.sing([foe.unitId]);
  await room.timer.WaitForMS(singTime);
  await view.play(effect_Effect ? [{ owner: foe.unitId, curState: 0, mp: 0, values: null }] : []);
}
