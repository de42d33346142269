import { expect, test, vi } from 'vitest';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { game } from '#test/driver/GameDriver';
import { SdkFacade } from '../channel/SdkFacade';
import { EnterGameMgr } from './EnterGameMgr';
import { EnterGameSteps } from './EnterGameSteps';

test.each([
  [false, 1],
  [true, 0],
])('with SH_ON %s, entering the game greets %i times', async (isOn, times) => {
  await game.login();
  const greeting = vi.fn();
  EnterGameSteps.reset();
  EnterGameSteps.greet('POP_FACE', greeting);
  const flags = vi.spyOn(SdkFacade, 'checkFlag').mockImplementation((flag) => isOn && flag === ChannelFlag.SH_ON);
  EnterGameMgr.ins.openWinAfterEnteringTheGame();
  flags.mockRestore();
  expect(greeting).toHaveBeenCalledTimes(times);
});
