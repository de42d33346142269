import { GuardModule } from '#features/convoy/GuardModule';
import { GuardMsg } from '#features/convoy/GuardMsg';
import { GuardEnterScene } from '#features/convoy/road/GuardEnterScene';
import { App } from '#framework/App';
import { KILL_NOTICES } from '#sandbox/tables/convoy/convoys';
import type { Sample } from '../Sample';

/** The notice of somebody who has beaten several others on the convoys' road. */
export const sample: Sample = async ({ login }) => {
  await login();
  GuardEnterScene.openUI();
  await new Promise<void>((resolve) => App.timer.once(2000, null, resolve));
  const killer = { id: 1001, name: '独孤望岳', icon: 1002, frame: 1 };
  const content = { player: [killer, { name: '燕归来' }], number: 5 };
  GuardModule.ins.updateModel(GuardMsg.GUARD_SKILL_POST, { id: KILL_NOTICES[1], content });
};
