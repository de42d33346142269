import { component } from '#engine/scene/ClassRegistry';
import { PetSummonView } from '#features/pet/summon/view/PetSummonView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';

/** No window of the game holds the summons by refreshing. */
@component('PetSummonHost')
export class PetSummonHost extends bind(CBaseWin, { summonView: view(() => PetSummonView) }, { w: 704 }) {}
