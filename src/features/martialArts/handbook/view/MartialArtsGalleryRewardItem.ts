import { component } from '#engine/scene/ClassRegistry';
import { RewardStrip } from '#model/cell/RewardStrip';
import { ClaimableCell } from '#model/claim/ClaimableCell';
import { claimStateOf } from '#model/claim/ClaimState';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, image, label, view } from '#ui/layout/pieces';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import { GalleryState } from '../handbookStates';
import { type GalleryRow, MartialArtsHandBookMgr } from '../MartialArtsHandBookMgr';

export const TIER_SIZE = { w: 512, h: 136 };
/** Its mark lies beside it, on the gallery's bar. */
export const MARK_X = -284;

const MartialArtsGalleryRewardItemH = bind(
  CBaseView,
  {
    markImg: image('', { x: MARK_X, y: 0, w: 36, h: 36 }),
    chestCell: view(() => ClaimableCell, { x: -188, y: 0, scale: 0.85 }),
    nameTF: label('', { x: -120, y: 42, align: 'left' }),
    numTF: label('', { x: 232, y: 42, color: Look.cinnabar, align: 'right' }),
    rewPanel: view(() => RewardStrip, { x: 56, y: -16 }),
    claimBox: box({ x: 0, y: 0, ...TIER_SIZE }),
  },
  { frame: 'card', ...TIER_SIZE },
);

/** A tier of the gallery. While its chest waits, a tap anywhere on it claims. */
@component('MartialArtsGalleryRewardItem')
export class MartialArtsGalleryRewardItem extends MartialArtsGalleryRewardItemH {
  declare dataSource: GalleryRow;

  override onShow(): void {
    this.addClick(this.claimBox, this.claim, true);
  }

  show(): void {
    const tier = this.dataSource;
    const state = MartialArtsHandBookMgr.ins.handBookRewState(tier);
    this.markImg.skin = state === GalleryState.OUT_OF_REACH ? 'ui_milestone_off' : 'ui_milestone';
    this.nameTF.text = tier.name;
    this.numTF.text = `${tier.exp}`;
    this.rewPanel.array = tier.rewards?.list;
    this.claimBox.visible = state === GalleryState.CLAIMABLE;
    this.chestCell.setData({
      reward: 'item_baoxiang',
      state: claimStateOf(state === GalleryState.CLAIMABLE, state === GalleryState.CLAIMED),
      onClaim: () => this.claim(),
    });
  }

  private claim(): void {
    MartialArtsNetCmd.ins.drawGalleryReward(this.dataSource.id);
  }
}
