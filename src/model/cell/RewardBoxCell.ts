import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from './RewardCell';

/** The reward cell by its second name, which many layouts use. */
@component('RewardBoxCell')
export class RewardBoxCell extends RewardCell {}
