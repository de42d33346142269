import { component } from '#engine/scene/ClassRegistry';
import { RewardStrip } from '#model/cell/RewardStrip';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, column, image, label, redDot, view } from '#ui/layout/pieces';

export interface OwnReward {
  text: string;
  rewards: readonly RewardRecord[];
  canClaim: boolean;
  isClaimed: boolean;
  onClaim(): void;
}

const SeekwayOwnRewardLineH = bind(
  CBaseView,
  {
    groundImg: image('img_phb_self', { sidedAlign: 0, stretch: true }),
    textBox: column(
      { w: 352, h: 128, gap: 4, align: 'start', justify: 'center', live: true },
      {
        textTF: label('', { w: 344, align: 'left', color: Look.cinnabar }),
        strip: view(() => RewardStrip, { w: 344 }),
        noneTF: label('暂无奖励', { color: Look.fadedInk }),
      },
    ),
    claimBtn: button('领取', { main: true, w: 152, h: 72 }, { redImg: redDot() }),
  },
  { flow: 'row', pad: 16, w: 560, h: 152 },
);

/** What the player earns, and the button that claims it when the season is decided. */
@component('SeekwayOwnRewardLine')
export class SeekwayOwnRewardLine extends SeekwayOwnRewardLineH {
  show({ text, rewards, canClaim, isClaimed, onClaim }: OwnReward): void {
    const hasRewards = rewards.length > 0;
    this.textTF.text = text;
    this.strip.array = rewards;
    this.strip.visible = hasRewards;
    this.noneTF.visible = !hasRewards;
    this.claimBtn.text = isClaimed ? '已领取' : '领取';
    this.claimBtn.gray = !canClaim;
    this.redImg.visible = canClaim;
    this.setTap(onClaim, this.claimBtn);
  }
}
