import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { StoryComicScene } from '#login/role/view/StoryComicScene';
import type { Sample } from '../Sample';

export const sample: Sample = async () => {
  void StoryComicScene.openUI();
  await TimeWaitFor.WaitForMS(1000);
};
