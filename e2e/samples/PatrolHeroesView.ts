import { PatrolHeroesView } from '#features/guild/patrol/PatrolHeroesView';
import { createView } from '#ui/layout/bind';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  root.addChildLast(createView(PatrolHeroesView));
};
