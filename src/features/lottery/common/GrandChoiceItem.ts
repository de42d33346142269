import { component } from '#engine/scene/ClassRegistry';
import { RewardCell, type RewardLike } from '#model/cell/RewardCell';
import type { RewardSOs } from '#model/reward/RewardSOs';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';

export interface GrandChoice {
  reward: RewardLike | undefined;
  isChosen?: boolean;
  /** Left out where prizes are only shown. */
  onChoose?(): void;
}

/** What a list of prizes shows while one of them is to be chosen. */
export function grandChoices(
  prizes: readonly { id: number; rewards?: RewardSOs | undefined }[] | undefined,
  chosenId: number,
  onChoose: (id: number) => void,
): GrandChoice[] | undefined {
  return prizes?.map(({ id, rewards }) => ({
    reward: rewards?.item1st,
    isChosen: id === chosenId,
    onChoose: () => onChoose(id),
  }));
}

const GrandChoiceItemH = bind(
  CBaseView,
  {
    reward: view(() => RewardCell, { x: 0, y: 16, scale: 0.88 }),
    maskImg: image(LookPicture.selected, { x: 0, y: 16, w: 108, h: 108, stretch: true }),
    checkImg: image('seal_选', { x: 32, y: 48, w: 44, h: 44 }),
    grandNameTF: label('', { x: 0, y: -54, w: 104, size: TypeSize.small }),
  },
  { w: 104, h: 144 },
);

/** One of several grand prizes. A tap chooses it; on the chosen one it shows what that is. */
@component('GrandChoiceItem', 'ThemeLotteryGrandItem', 'LotterySelectGrandItem', 'LotterySelectPrizeDetailItem')
export class GrandChoiceItem extends GrandChoiceItemH {
  private choice: GrandChoice | undefined;

  override onShow(): void {
    this.reward.allowClick(false);
    this.addClick(this, this.onTap);
  }

  setData(choice: GrandChoice): void {
    this.choice = choice;
    this.reward.setData(choice.reward);
    this.grandNameTF.text = this.reward.rewardParser?.getName() ?? '';
    this.maskImg.visible = this.checkImg.visible = !!choice.isChosen;
  }

  private onTap(): void {
    if (this.choice?.onChoose && !this.choice.isChosen) this.choice.onChoose();
    else this.reward.clickHandler();
  }
}
