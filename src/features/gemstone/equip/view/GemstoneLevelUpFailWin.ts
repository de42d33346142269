import { component } from '#engine/scene/ClassRegistry';
import { MarGemstoneCompositeFaildScene } from '../../compose/view/MarGemstoneCompositeFaildScene';

/** A failure on the screen of the gear's gems. */
@component('GemstoneLevelUpFailWin')
export class GemstoneLevelUpFailWin extends MarGemstoneCompositeFaildScene {}
