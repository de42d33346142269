import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsZhaoshiMgr } from '#features/martialArts/moves/MartialArtsZhaoshiMgr';
import type { MoveRow } from '#features/martialArts/moves/moveRows';
import { MartialArtsZhaoshiBaseCell } from '#features/martialArts/moves/view/MartialArtsZhaoshiBaseCell';
import { MartialArtsZhaoshiWin } from '#features/martialArts/moves/view/MartialArtsZhaoshiWin';
import { CELL_SIZE } from '#features/martialArts/view/cell/cardFace';
import { QualityUrlUtil } from '#model/quality/QualityUrlUtil';
import { RewardModel } from '#model/reward/RewardModel';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, row, spine, view } from '#ui/layout/pieces';
import { loopClip } from '#ui/spine/loopClip';
import type { DealtCard } from '../recruit/result/Deal';
import type { DrawnMove } from './moveCards';

const ICON = { x: 0, y: 36 };

const ZhaoshiLotteryEffectItemH = bind(
  CBaseView,
  {
    downSpine: spine('', { x: 0, y: 0, scale: 0.64 }),
    cardImg: image(LookPicture.card, { x: 0, y: 0, ...CELL_SIZE, stretch: true }),
    baseItem: view(() => MartialArtsZhaoshiBaseCell, ICON),
    spine: spine('', ICON),
    nameTF: label('', { x: 0, y: -40, w: 128 }),
    suiBox: row(
      { x: 0, y: -76, gap: 4 },
      { suiImg: image('', { w: 36, h: 36 }), suiTF: label('', { w: 56, size: TypeSize.small }) },
    ),
    newImg: image('seal_新', { x: 0, y: -76, w: 44, h: 44 }),
  },
  CELL_SIZE,
);

/** A move that was drawn: new, or with the fragments that came for it. */
@component('ZhaoshiLotteryEffectItem')
export class ZhaoshiLotteryEffectItem extends ZhaoshiLotteryEffectItemH implements DealtCard {
  private kind: MoveRow | undefined;

  override onShow(): void {
    this.addClick(this, () => this.kind && MartialArtsZhaoshiWin.openUI(this.kind, true));
  }

  get rank(): number {
    return this.kind?.quality ?? 0;
  }

  setData({ kind, fragments }: DrawnMove): void {
    this.kind = kind;
    this.nameTF.text = kind.name;
    this.baseItem.setLoData(kind);
    this.newImg.visible = !fragments;
    this.suiBox.visible = !!fragments;
    this.suiImg.skin = (fragments && RewardModel.ins.getClientParser(fragments)?.getShowImg(36, 36)) ?? '';
    this.suiTF.text = fragments ? `×${fragments.amount}` : '';
    this.downSpine.visible = this.spine.visible = false;
  }

  onLanded(): void {
    loopClip(this.spine, 'zhaoshi_pinzhi', MartialArtsZhaoshiMgr.qualityEffectSpine(this.rank));
    loopClip(this.downSpine, QualityUrlUtil.MARTIAL_ARTS_QUALITY_URL(this.rank), 'loop_down');
  }
}
