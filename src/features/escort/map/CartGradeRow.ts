import { component } from '#engine/scene/ClassRegistry';
import type { RewardLike } from '#model/cell/RewardCell';
import { RewardStrip } from '#model/cell/RewardStrip';
import { QualityUtil } from '#model/quality/QualityUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';

const CartGradeRowH = bind(
  CBaseView,
  {
    iconImg: image('', { x: -200, y: 16, w: 84, h: 60 }),
    nameTF: label('', { x: -200, y: -28, w: 152, size: TypeSize.small }),
    rewardList: view(() => RewardStrip, { x: 84, y: 0, w: 376 }),
    chosenImg: image(LookPicture.selected, { x: 0, y: 0, w: 568, h: 120, stretch: true }),
  },
  { frame: 'card', w: 560, h: 112 },
);

const PALE = 0.5;

export interface CartGrade {
  picture: string;
  name: string;
  quality: number;
  rewards: readonly RewardLike[] | null | undefined;
  isChosen: boolean;
}

/** A grade of carts with its load; pale unless it is the one that would set out now. */
@component('CartGradeRow')
export class CartGradeRow extends CartGradeRowH {
  setData({ picture, name, quality, rewards, isChosen }: CartGrade): void {
    this.chosenImg.visible = isChosen;
    this.iconImg.alpha = this.rewardList.alpha = isChosen ? 1 : PALE;
    this.iconImg.skin = picture;
    this.nameTF.text = name;
    this.nameTF.fontColor = QualityUtil.getQuailtyColor(quality);
    this.rewardList.array = rewards;
  }
}
