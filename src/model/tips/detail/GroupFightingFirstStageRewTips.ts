import { component } from '#engine/scene/ClassRegistry';
import { ChestTips } from './ChestTips';

/** What the first to reach a stage of the group fights gets. */
@component('GroupFightingFirstStageRewTips')
export class GroupFightingFirstStageRewTips extends ChestTips {}
