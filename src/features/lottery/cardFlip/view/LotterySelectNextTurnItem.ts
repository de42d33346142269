import { component } from '#engine/scene/ClassRegistry';
import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { title, view } from '#ui/layout/pieces';
import type { CardRow } from '../LotterySelectParser';

export interface TierPrizes {
  tier: number;
  prizes: readonly CardRow[];
}

const LotterySelectNextTurnItemH = bind(
  CBaseView,
  {
    nextTurnTF: title('', { w: 88, size: TypeSize.large, color: Look.ink }),
    panel: view(() => RewardStrip, { grow: true }),
  },
  { flow: 'row', frame: 'card', gap: 0, w: 560, h: 120 },
);

/** The grand prizes of one tier. */
@component('LotterySelectNextTurnItem')
export class LotterySelectNextTurnItem extends LotterySelectNextTurnItemH {
  setData({ tier, prizes }: TierPrizes): void {
    this.nextTurnTF.text = `第${tier}轮`;
    this.panel.array = prizes.flatMap(({ rewards }) => rewards?.item1st ?? []);
  }
}
