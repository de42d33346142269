import { component } from '#engine/scene/ClassRegistry';
import { MarGemstoneCompositeSuccessScene } from '../../compose/view/MarGemstoneCompositeSuccessScene';

/** A success on the screen of the gear's gems. */
@component('GemstoneLevelUpSuccessWin')
export class GemstoneLevelUpSuccessWin extends MarGemstoneCompositeSuccessScene {}
