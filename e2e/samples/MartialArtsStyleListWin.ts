import { MartialArtsStyleListWin } from '#features/gemstone/style/view/MartialArtsStyleListWin';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  MartialArtsStyleListWin.openUI(MartialArtsModule.ins.deployedCards()[0]?.onlyId ?? 0);
};
