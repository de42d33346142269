import { component } from '#engine/scene/ClassRegistry';
import { ChestTips } from '#model/tips/detail/ChestTips';

/** What reaching a stage for the first time earns. */
@component('GroupFightingFirstStageRewTips')
export class GroupFightingFirstStageRewTips extends ChestTips {}
