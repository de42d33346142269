import { component } from '#engine/scene/ClassRegistry';
import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, title, view } from '#ui/layout/pieces';
import { EndlessModule } from '../EndlessModule';
import { endlessTierIdLo, type Layer } from '../tiers';

const DemonTowerRewardListH = bind(
  CBaseView,
  {
    levelTF: title('', { x: -188, y: 0, w: 168, size: TypeSize.large, color: Look.ink }),
    rewardBox: view(() => RewardStrip, { x: 64, y: 0 }),
    drawImg: image('seal_达成', { x: 224, y: 0, w: 72, h: 72 }),
    drawTF: label('未达成', { x: 224, y: 0, color: Look.fadedInk }),
  },
  { frame: 'card', w: 560, h: 136 },
);

/** One layer of the quick challenge. */
@component('DemonTowerRewardList')
export class DemonTowerRewardList extends DemonTowerRewardListH {
  setData({ tierId, rewards }: Layer): void {
    const isReached = EndlessModule.ins.checkIsHistoryWin(tierId);
    this.levelTF.text = `通关第${endlessTierIdLo(tierId)?.layer ?? 0}层`;
    this.rewardBox.array = rewards?.list;
    this.drawImg.visible = isReached;
    this.drawTF.visible = !isReached;
  }
}
