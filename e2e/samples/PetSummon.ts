import { component } from '#engine/scene/ClassRegistry';
import { PetSummonView } from '#features/pet/summon/view/PetSummonView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { title, view } from '#ui/layout/pieces';
import type { Sample } from '../Sample';

@component('PetSummonSample')
class PetSummonSample extends bind(
  CBaseWin,
  { titleTF: title('侠客召唤'), summonView: view(() => PetSummonView) },
  { w: 704 },
) {}

export const sample: Sample = async ({ login }) => {
  await login();
  PetSummonSample.openUI();
};
