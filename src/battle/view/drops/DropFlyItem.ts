import { component } from '#engine/scene/ClassRegistry';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { DropItem } from './DropItem';
import { flyAway } from './flyAway';

const LYING_MS = 399;

/** A drop that lies on the ground for a moment and then flies to its place in the main scene. */
@component('DropFlyItem')
export class DropFlyItem extends DropItem {
  async play(parser: BaseRewardParser): Promise<void> {
    await this.throwOut(parser, true);
    await TimeWaitFor.WaitForMS(LYING_MS);
    // The room may have been cleared meanwhile.
    if (!this.isValid) return;
    this.alpha = 0;
    if (parser.reward) await flyAway(parser.reward, this.iconImg);
  }
}
