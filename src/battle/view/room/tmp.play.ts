import { test } from 'vitest';
import { duel } from '#test/battle/duel';
import { game } from '#test/driver/GameDriver';
import { SHBattleRoomMgr } from '../../sim/rooms/SHBattleRoomMgr';
test('x', async () => {
  await game.login();
  const rep = SHBattleRoomMgr.ins.quickBattle(duel('TOWER'))!;
  console.log(rep.allReports!.filter(r=>/LAST_STAND|REVIVE|DEATH|"END"/.test(JSON.stringify(r))).map(r=>JSON.stringify(r).slice(0,300)).join('\n'));
});
