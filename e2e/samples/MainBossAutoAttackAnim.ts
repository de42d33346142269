import { MainBossAutoAttackAnim } from '#features/mainLine/boss/MainBossAutoAttackAnim';
import { MainBossTraitItem } from '#features/mainLine/boss/MainBossTraitItem';
import { createView } from '#ui/layout/bind';
import type { Sample } from '../Sample';

/** The warning of a boss, over the traits that one may have. */
export const sample: Sample = async ({ root, login }) => {
  await login();
  for (const id of [1, 2, 3, 4]) {
    const trait = createView(MainBossTraitItem);
    trait.setData(id, () => {});
    root.addChildLast(trait.pos(0, -72 * id));
  }
  MainBossAutoAttackAnim.openUI();
};
