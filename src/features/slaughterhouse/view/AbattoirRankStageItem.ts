import { component } from '#engine/scene/ClassRegistry';
import { RewardStrip } from '#model/cell/RewardStrip';
import { ClaimState } from '#model/claim/ClaimState';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, image, label, stack, view } from '#ui/layout/pieces';
import { AbattoirNetCmd } from '../AbattoirNetCmd';
import { placesOf, type RankStage } from '../stages';

const AbattoirRankStageItemH = bind(
  CBaseView,
  {
    rankBox: stack(
      { w: 112, h: 80 },
      { crownImg: image('', { w: 72, h: 72 }), rankTF: label('', { w: 112, size: TypeSize.large }) },
    ),
    rewardStrip: view(() => RewardStrip, { w: 256 }),
    stateBox: stack(
      { w: 128, h: 80 },
      {
        drawBtn: button('领取', { w: 128 }),
        getImg: image('seal_已领', { w: 72, h: 72 }),
        noTF: label('未达成', { w: 128, color: Look.fadedInk }),
      },
    ),
  },
  { flow: 'row', frame: 'card', gap: 16, w: 560, h: 128 },
);

interface StageReward {
  stage: RankStage;
  state: ClaimState;
}

/** What a place earns, once a season. */
@component('AbattoirRankStageItem')
export class AbattoirRankStageItem extends AbattoirRankStageItemH {
  setData({ stage, state }: StageReward): void {
    const isCrowned = stage.range?.length === 1 && stage.id <= 3;
    this.crownImg.skin = isCrowned ? `img_phb_no${stage.id}` : '';
    this.rankTF.text = isCrowned ? '' : placesOf(stage);
    this.rewardStrip.array = stage.rewards?.list;
    this.drawBtn.visible = state === ClaimState.CLAIMABLE;
    this.getImg.visible = state === ClaimState.CLAIMED;
    this.noTF.node.visible = state === ClaimState.UNREACHED;
    this.setTap(() => AbattoirNetCmd.ins.drawStageReward(stage.id), this.drawBtn);
  }
}
