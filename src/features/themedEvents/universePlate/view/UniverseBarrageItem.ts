// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';

/** A line that passes over the plate. The view that places it sets its text. */
@component('UniverseBarrageItem')
export class UniverseBarrageItem extends bind(CBaseView, { contentTF: label('', ON_PICTURE) }) {}
