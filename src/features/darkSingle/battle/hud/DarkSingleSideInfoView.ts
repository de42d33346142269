import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardSO } from '#model/reward/RewardSO';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, createView } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { animated, backed, box, label } from '#ui/layout/pieces';

/** When a notice has made room for the next one, and when it has gone. */
const NOTICE = { nextMs: 450, goneMs: 1600 };

defineClip('ShowDarkSingleSideInfo', {
  tracks: {
    '': {
      x: [
        [0, 120],
        [0.2, 0, 'sineOut'],
      ],
      y: [
        [0, 0],
        [NOTICE.goneMs / 1000, 160],
      ],
      alpha: [
        [0, 0],
        [0.2, 1],
        [1.2, 1],
        [NOTICE.goneMs / 1000, 0],
      ],
    },
  },
});

/** One notice at the side of the dungeon: what has just been found. */
@component('DarkSingleSideInfoItem')
export class DarkSingleSideInfoItem extends bind(CBaseView, {
  noticeBox: animated(
    backed(
      box(
        { x: 0, y: 0, w: 176, h: 40, alpha: 0 },
        { rewardNameTF: label('', { x: 0, y: 0, w: 152, color: Look.paper }) },
      ),
      LookPicture.plate,
    ),
    'ShowDarkSingleSideInfo',
  ),
}) {
  play(reward: RewardRecord): void {
    this.rewardNameTF.text = new RewardSO(reward).parser?.getName() ?? '';
    this.noticeBox.alpha = 0;
    this.noticeBox.getComponent(Animation)?.play();
  }
}

/** Names what a monster has dropped, one thing after the other. */
@component('DarkSingleSideInfoView')
export class DarkSingleSideInfoView extends bind(CBaseView, {}) {
  private readonly spareItems: DarkSingleSideInfoItem[] = [];
  private rewardsTemp: RewardRecord[] = [];
  private isTelling = false;

  /** Shows these rewards in place of those that still wait. */
  addInfo(rewards: readonly RewardRecord[]): void {
    if (rewards.length === 0) return;
    this.rewardsTemp = [...rewards];
    if (!this.isTelling) this.showNext();
  }

  private showNext(): void {
    const reward = this.rewardsTemp.pop();
    this.isTelling = !!reward;
    if (!reward) return;
    const item = this.spareItems.pop() ?? createView(DarkSingleSideInfoItem);
    this.addChildLast(item);
    item.play(reward);
    this.timer.once(NOTICE.nextMs, this, () => this.showNext());
    this.timer.once(NOTICE.goneMs, this, () => this.spareItems.push(item));
  }
}
