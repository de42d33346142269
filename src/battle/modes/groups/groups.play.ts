import { expect, test, vi } from 'vitest';
import { GameScreen } from '#engine/camera/GameScreen';
import { PlayerModule } from '#model/player/PlayerModule';
import { melee } from '#test/battle/duel';
import { RoomProbe } from '#test/battle/RoomProbe';
import { game } from '#test/driver/GameDriver';
import type { BattleInitInfo } from '../../sim/data/BattleInitInfo';
import type { BattleRecord } from '../../sim/data/BattleRecords';
import { UnitState } from '../../sim/data/UnitState';
import { SumPop } from '../../view/pops/numberPops';
import { BattleRoomMgr } from '../../view/room/BattleRoomMgr';
import type { NvNUnitManager } from './NvNUnitManager';

async function enter(change: (info: BattleInitInfo) => void = () => {}) {
  const probe = await RoomProbe.start();
  const info = melee();
  change(info);
  await probe.enter(info);
  const { room } = probe;
  const unitMgr = room.unitMgr as NvNUnitManager;
  const fall = (unitId: string) => {
    unitMgr.getActorById(unitId)?.states?.addUnitState(UnitState.DEATH);
    unitMgr.removeFighter();
  };
  return { room, unitMgr, fall, pair: () => [unitMgr.attackPlayer?.unitId, unitMgr.enemyPlayer?.unitId] };
}

test('the player’s own fighter is shown first with the one opposite, and after a death the next one is', async () => {
  const { pair, fall, unitMgr, room } = await enter(({ attackerList }) => {
    const own = attackerList?.[1];
    if (own) own.playerId = PlayerModule.ins.id;
  });
  vi.spyOn(room.actionMgr, 'playAction').mockImplementation(async () => {});
  const seen = [pair()];
  for (const fallen of ['D2', 'A2', 'A3', 'D1', 'D3', 'D4', 'D5']) {
    fall(fallen);
    seen.push(pair());
  }
  expect(seen.map(String)).toEqual(['A2,D2', 'A2,D1', 'A1,D1', 'A1,D1', 'A1,D3', 'A1,D4', 'A1,D5', 'A1,']);
  unitMgr.updatePlayer('A3');
  expect(pair()[0]).toBe('A1');
});

test('a tap on the head of a living ally shows him, with his anger', async () => {
  const { pair, fall, room, unitMgr } = await enter();
  vi.spyOn(room.actionMgr, 'playAction').mockImplementation(async () => {});
  fall('A2');
  for (const head of ['attackAvatarWrapBox/BattlePartnerHeadItem#1', 'defendAvatarWrapBox/BattlePartnerHeadItem#2']) {
    game.tap(head);
    expect(pair()).toEqual(['A1', 'D1']);
  }
  const ally = unitMgr.attackPlayerList[3]?.data;
  if (ally) vi.spyOn(ally, 'anger', 'get').mockReturnValue(ally.totalAnger / 4);
  game.tap('attackAvatarWrapBox/BattlePartnerHeadItem#3');
  expect(pair()).toEqual(['A4', 'D4']);
  expect(room.uiLayer?.bottomBtnBox.angerBox.angerBar.fillRange).toBe(0.25);
});

test('the head of a revived ally is no longer crossed out', async () => {
  const { room } = await enter();
  BattleRoomMgr.ins.pause('EVIL_VALLEY');
  const isCrossedOut = () => game.sees('attackAvatarWrapBox/maskImg');
  const tell = (record: object) => room.addReport({ owner: 'A2', time: 0, ...record } as BattleRecord);
  tell({ type: 'DEATH' });
  expect(isCrossedOut()).toBe(true);
  tell({ type: 'REVIVE', hp: 500 });
  expect(isCrossedOut()).toBe(false);
});

test('all fighters of five a side are visible above the cards', async () => {
  const { room, unitMgr } = await enter();
  const strays = new Set<string>();
  for (let second = 0; second < 40; second++) {
    await game.pass(1000);
    for (const { unitId, x, y, isDie } of [...unitMgr.attackPlayerList, ...unitMgr.defendPlayerList]) {
      const at = room.camera.camera.worldToScreen({ x, y });
      if (!isDie && (at.x < 20 || at.x > GameScreen.visibleWidth - 20 || at.y < 340)) strays.add(unitId);
    }
  }
  expect([...strays]).toEqual([]);
});

test('every fighter releases his anger skill, including the last of the side', async () => {
  const { room } = await enter();
  const hasCast = (id: string) => (record: BattleRecord) =>
    record.type === 'SKILL_SING' && record.skillId === 'ANGER' && record.owner === id;
  const hasAll = () => ['A1', 'A5'].every((id) => room.data.getReports().some(hasCast(id)));
  await game.until(hasAll, 'the anger of the first and the last');
});

test('hits that follow each other quickly are shown as one number', async () => {
  const { room, unitMgr } = await enter();
  vi.spyOn(room.actionMgr, 'playAction').mockImplementation(async () => {});
  game.ms(2000);
  const sums = () => room.battleTextLayer.children.flatMap((node) => node.getComponent(SumPop)?.numTF.text ?? []);
  for (const blow of [-100, -250, 40, -3]) unitMgr.enemyPlayer?.pops?.changeHp(blow);
  expect(sums().sort()).toEqual(['+40', '-353']);
});
