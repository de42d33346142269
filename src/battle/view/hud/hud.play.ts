import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { duel, melee } from '#test/battle/duel';
import { RoomProbe } from '#test/battle/RoomProbe';
import { shownBelow } from '#test/driver/findShown';
import { game } from '#test/driver/GameDriver';
import { BattleConst } from '../../sim/data/BattleConst';
import type { BattleRecord } from '../../sim/data/BattleRecords';
import { BattleRoomMgr } from '../room/BattleRoomMgr';
import { BattleSkillCardItem } from './cards/BattleSkillCardItem';
import { HeadBox } from './heads/HeadBox';

let probe: RoomProbe;
let toasts: string[];

beforeEach(async () => {
  probe = await RoomProbe.start();
  toasts = [];
  vi.spyOn(App.tips, 'toast').mockImplementation((text) => void toasts.push(text));
  vi.spyOn(ConditionMgr, 'checkCondition').mockImplementation((id, showTips) => {
    const isOpen = id !== BattleConfigValueLO.OPEN_SPEED3_ID;
    if (!isOpen && showTips) toasts.push('hint');
    return isOpen;
  });
  await probe.enter(duel('TOWER'));
});

const isAngerSkill = (record: BattleRecord) =>
  record.type === 'SKILL_SING' && record.owner === 'A1' && record.skillId === 'ANGER';

test('with the third speed locked, the button shows 1, 2, a hint, and 1 again', () => {
  const seen = [1, 2, 3, 4].map(() => {
    game.tap('addSpeedBtn');
    return `${game.text('addSpeedTF')} ${probe.room.timer.scale} ${toasts.length}`;
  });
  expect(seen).toEqual(['×2 2 0', '×2 2 1', '×1 1 1', '×2 2 1']);
});

test('a battle that comes back from the background has the speed chosen meanwhile', () => {
  BattleRoomMgr.ins.hide('TOWER');
  BattleRoomMgr.ins.setSpeedType('HANG', 2);
  BattleRoomMgr.ins.show('TOWER');
  game.frames(1);
  expect([game.text('addSpeedTF'), probe.room.timer.scale]).toEqual(['×2', 2]);
});

test('skipping says how long it has to wait, and works then', async () => {
  game.tap('skipBtn');
  await game.pass(2300);
  game.tap('skipBtn');
  expect(toasts).toEqual(['3秒后才可跳过', '1秒后才可跳过']);
  await game.pass(1000);
  game.tap('skipBtn');
  await game.pass(100);
  expect(probe.results).toHaveLength(1);
});

test('who skips what follows the last blow has the result at once', async () => {
  await game.until(() => probe.room.unitMgr.enemyPlayer?.isDie === true, 'the last blow');
  game.tap('skipBtn');
  await game.pass(500);
  expect(probe.results).toHaveLength(1);
});

test.each(['angerBox/angerTF', 'autoBtn'])('full anger waits for %s', async (button) => {
  const hero = probe.room.unitMgr.attackPlayer?.data;
  game.tap('angerBox/angerTF');
  expect(toasts).toEqual(['怒气不足']);
  await game.untilSeen('angerSpine');
  await game.pass(500);
  expect(hero?.anger).toBeGreaterThanOrEqual(hero?.totalAnger ?? NaN);
  game.tap(button);
  await game.untilGone('angerSpine');
  expect(probe.room.data.getReports().some(isAngerSkill)).toBe(true);
});

test.each([
  ['between players', () => duel('SPAR')],
  ['of many', melee],
] as const)('in a battle %s anger comes by itself, and a tap on 自动 changes no choice', async (_kind, infoOf) => {
  ClientDataModule.ins.setValue(BattleConst.AUTO_SKILL_KEY, 1);
  await probe.enter(infoOf());
  game.tap('autoBtn');
  expect(toasts).toEqual(['此战怒气自动释放']);
  expect(ClientDataModule.ins.getValue(BattleConst.AUTO_SKILL_KEY)).toBe(1);
  expect(game.sees('autoAnim')).toBe(true);
});

test('a used card is shouted, rises, and lies in shade until it is ready', async () => {
  // A great art: any other may be broken, and rises again when it is begun anew.
  await game.untilSeen('selectImg');
  const cards = shownBelow(game.node('RoundBattleUIRoom')).flatMap(
    (node) => node.getComponent(BattleSkillCardItem) ?? [],
  );
  const card = cards.find(({ vo }) => vo?.skillId === 'MA_8') as BattleSkillCardItem;
  await game.until(() => card.selectImg.visible && game.sees('attackHanZhaoView'), 'the art');
  await game.pass(BattleSkillCardItem.ShowTime + 200);
  const shade = card.cdImg.fillRange;
  expect(shade).toBeGreaterThan(0.7);
  await game.pass(1000);
  expect(card.cdImg.fillRange).toBeLessThan(shade);
});

test('the head of a hidden weapon, companion or immortal flashes when it takes effect', async () => {
  const flashed = new Set<string>();
  vi.spyOn(HeadBox.prototype, 'flash').mockImplementation(function (this: HeadBox<unknown>) {
    flashed.add(this.node.name);
  });
  await game.until(() => flashed.size === 3 || probe.results.length > 0, 'every kind of helper');
  expect([...flashed].sort()).toEqual(['BattleDartHeadBox', 'BattleImmortalHeadBox', 'BattlePetHeadBox']);
});

test('an immortal is shown on her own side and then disappears', async () => {
  const shown = () => ['attackImmortalView', 'enemyImmortalView'].map((name) => game.sees(`${name}/bgImg`));
  probe.room.event('ADD_PASSIVE', probe.room.unitMgr.getInfoById('D9'));
  await game.pass(500);
  expect(shown()).toEqual([false, true]);
  await game.pass(1400);
  expect(shown()).toEqual([false, false]);
});
