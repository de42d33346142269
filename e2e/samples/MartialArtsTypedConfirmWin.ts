import { MartialArtsTypedConfirmWin } from '#features/martialArts/growth/confirm/MartialArtsTypedConfirmWin';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  MartialArtsTypedConfirmWin.openUI(MartialArtsModule.ins.deployOnlyIds()[0] ?? 0);
};
