import { MartialArtsHandbookDetailScene } from '#features/martialArts/handbook/view/MartialArtsHandbookDetailScene';
import { MartialArtsConfig } from '#features/martialArts/model/rows/MartialArtsConfig';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  const kinds = MartialArtsConfig.getAll();
  const kind = kinds.find(({ isGreat }) => isGreat);
  if (kind) MartialArtsHandbookDetailScene.openUI([kind, kinds]);
};
