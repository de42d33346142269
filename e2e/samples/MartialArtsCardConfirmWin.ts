import { MartialArtsCardConfirmWin } from '#features/martialArts/growth/confirm/MartialArtsCardConfirmWin';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  MartialArtsCardConfirmWin.openUI(MartialArtsModule.ins.deployOnlyIds()[0] ?? 0);
};
