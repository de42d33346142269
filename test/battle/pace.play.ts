import { expect, test, vi } from 'vitest';
import { BattleNetCmd } from '#battle/net/BattleNetCmd';
import { SHSceneTimer } from '#battle/sim/core/SHSceneTimer';
import { BattleConst } from '#battle/sim/data/BattleConst';
import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import { App } from '#framework/App';
import { Timer } from '#framework/core/Timer';
import { UiId } from '#framework/UiId';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { game } from '#test/driver/GameDriver';
import { resetGame } from '#test/resetGame';
import { duel, melee } from './duel';
import { RoomProbe } from './RoomProbe';

/** A battle of five a side who don't stand for long. */
function shortMelee(): BattleInitInfo {
  const info = melee();
  for (const { units } of [...(info.attackerList ?? []), ...(info.defenderList ?? [])]) {
    for (const { values } of units ?? []) Object.assign(values ?? {}, { HP: 20_000, HP_MAX: 20_000 });
  }
  return info;
}

/** Fights a battle, and gives what is uploaded of it and how long it took. */
async function fight(info: () => BattleInitInfo, speed: number, frameRate: number) {
  resetGame();
  const probe = await RoomProbe.start();
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, speed);
  const upload = vi.mocked(BattleNetCmd.ins.uploadBattleResult);
  game.frameMs = 1000 / frameRate;
  await probe.enter(info());
  const start = App.timer.currTimer;
  await game.until(() => upload.mock.calls.length > 0, 'the end');
  return { told: upload.mock.calls[0]?.[0], ms: App.timer.currTimer - start };
}

test.each([
  ['a duel', () => duel('TOWER'), 1],
  ['a duel at twice the speed', () => duel('TOWER'), 2],
  ['five a side', shortMelee, 1],
])('%s ends in the same way and as soon at 10 frames a second', async (_, info, speed) => {
  const fast = await fight(info, speed, 60);
  const slow = await fight(info, speed, 10);
  expect(slow.told).toEqual(fast.told);
  expect(Math.abs(slow.ms - fast.ms)).toBeLessThan(300);
});

const clocks = () =>
  Timer.gSysTimer._handlers.map(({ caller }) => caller).filter((each) => each instanceof SHSceneTimer);
const battleTime = () => clocks().reduce((sum, { currTimer }) => sum + currTimer, 0);

test.each([
  ['the idle battle', true, []],
  ['the dark dungeon', false, [UiId.DARK_SINGLE, 'HideSwordScene/attackBtn']],
  ['the trial', false, [UiId.BODBIDHARMA_TRAIL, 'BodhidharmaTrialReadyScene/enterBtn']],
  ['the world boss', false, [UiId.FAMOUS_BOSS]],
])('%s is as fast at 10 frames a second', async (_, idleBattle, [uiId, button]) => {
  await game.login({ stages: ['veteran', 'bossStarted'], idleBattle });
  // After the login has been answered, the battle modes ask for more.
  await game.pass(1000);
  if (uiId) await game.open(uiId);
  if (button) await game.tapWhenSeen(button);
  const goesOn = () => {
    const before = battleTime();
    game.frames(1);
    return battleTime() > before;
  };
  await game.until(goesOn, 'the battle to begin');
  game.frameMs = 100;
  const start = battleTime();
  game.ms(2000);
  expect((battleTime() - start) / 2000).toBeCloseTo(0.96, 1);
});
