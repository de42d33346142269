import { component } from '#engine/scene/ClassRegistry';
import { PetSummonView } from '#features/pet/summon/view/PetSummonView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';

/** A window for `PetSummonView`, which no window of the game holds. */
@component('PetSummonHost')
export class PetSummonHost extends bind(CBaseWin, { summonView: view(() => PetSummonView) }, { w: 704 }) {}
