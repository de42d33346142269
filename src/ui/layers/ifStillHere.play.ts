import { expect, test } from 'vitest';
import { EquipWearReplaceScene } from '#features/equip/view/EquipWearReplaceScene';
import { MainUIMgr } from '#framework/MainUIMgr';
import { game, WAY_MS } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';

/** Leaves a frame after the tap, as no player is faster. */
function goHome(): void {
  game.frames(1);
  MainUIMgr.ins.closeAllWinReturnToMainScene();
}

async function askForCart(): Promise<void> {
  await tapAndWait('EscortScene/前往护送');
  game.tap('ConfirmWin/确定');
}

test.each([
  ['ESCORT', 'EscortChooseWin', askForCart],
  ['GROUP_ARENA', 'GroupArenaRecordWin', () => game.tap('GroupArenaScene/logBtn')],
  ['CORPS', 'CorpsBargainEnterScene', () => MainUIMgr.ins.openFun('CORPS_TREASURE')],
])('%s: %s opens for a player who waits for it, but not for one who has left', async (uiId, late, ask) => {
  await openAsVeteran(uiId);
  await game.untilAnswered();
  await ask();
  await game.untilSeen(late);
  goHome();
  await game.pass(500);
  await game.open(uiId);
  await ask();
  goHome();
  await game.pass(2 * WAY_MS + 500);
  expect(game.sees(late)).toBe(false);
});

test('offers that open and close by themselves don’t stop what the player is opening', async () => {
  await game.login({ stages: ['veteran', 'gearPending'] });
  await game.untilSeen('EquipWearReplaceScene');
  MainUIMgr.ins.openFun('ESCORT');
  game.frames(1);
  // Closing an offer opens the next one.
  EquipWearReplaceScene.closeUI();
  await game.untilSeen('EscortScene');
});
