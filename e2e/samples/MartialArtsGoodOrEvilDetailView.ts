import { MartialArtsGoodOrEvilDetailView } from '#features/martialArts/camp/tips/MartialArtsGoodOrEvilDetailView';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  await TipsMgr.show(root, MartialArtsGoodOrEvilDetailView, MartialArtsModule.ins.mainSlot2Id[2]);
};
