import { GroupFightingUpStageScene } from '#features/groupFighting/view/GroupFightingUpStageScene';
import { GroupFirstStageRewWin } from '#features/groupFighting/view/GroupFirstStageRewWin';
import { App } from '#framework/App';
import type { Sample } from '../Sample';

/** The rewards of all stages, and a promotion over them. */
export const sample: Sample = async ({ login }) => {
  await login();
  GroupFirstStageRewWin.openUI();
  App.timer.once(1500, null, () => GroupFightingUpStageScene.openUI(501));
};
