import { HangModule } from '#battle/modes/hang/HangModule';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { MainScene } from '#main/scene/MainScene';
import type { Sample } from '../Sample';

/** The hero leaves the first chapter; best seen as a row of pictures. */
export const sample: Sample = async ({ login }) => {
  await login();
  MainScene.openUI();
  await TimeWaitFor.WaitForMS(1000);
  HangModule.ins.attackBack(true, null, 10);
};
