import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsConfig } from '#features/martialArts/model/rows/MartialArtsConfig';
import { MartialArtsDeployBaseCell } from '#features/martialArts/view/cell/MartialArtsDeployBaseCell';
import { MartialArtsItem } from '#features/martialArts/view/cell/MartialArtsItem';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { button, image, label, list, row, title, view } from '#ui/layout/pieces';
import { bestOwned } from './bestOwned';

const ThemeLotteryUpStarGrandItemH = bind(
  CBaseView,
  {
    baseCell: view(() => MartialArtsDeployBaseCell, { x: 0, y: 16 }),
    maskImg: image(LookPicture.selected, { x: 0, y: 16, w: 116, h: 116, stretch: true }),
    checkImg: image('seal_选', { x: 36, y: 52, w: 44, h: 44 }),
    nameTF: label('', { x: 0, y: -58, w: 120, size: TypeSize.small }),
  },
  { w: 132, h: 152 },
);

/** A martial art to choose from. */
@component('ThemeLotteryUpStarGrandItem')
class ThemeLotteryUpStarGrandItem extends ThemeLotteryUpStarGrandItemH {
  setData({ baseId, isChosen }: { baseId: number; isChosen: boolean }): void {
    const kind = MartialArtsConfig.get(baseId);
    if (kind) this.baseCell.setLoData(kind, bestOwned(baseId).quality);
    this.nameTF.text = kind?.name ?? '';
    this.maskImg.visible = this.checkImg.visible = isChosen;
  }
}

const ThemeLotteryUpStarGrandWinH = bind(CBaseWin, {
  titleTF: title('选择功法'),
  baseCell: view(() => MartialArtsItem),
  descTF: label('点击卡面查看详情', { size: TypeSize.small, color: Look.fadedInk }),
  artList: list(() => ThemeLotteryUpStarGrandItem, { grid: true, h: 184 }),
  bottomBox: row({ gap: 24 }, { cancleBtn: button('取消'), sureBtn: button('确定', { main: true }) }),
});

/** Chooses the martial art whose up-star gifts are shown. */
@component('ThemeLotteryUpStarGrandWin')
export class ThemeLotteryUpStarGrandWin extends ThemeLotteryUpStarGrandWinH {
  private baseIds: readonly number[] = [];
  private baseId = 0;
  private onChosen: ((baseId: number) => void) | undefined;

  override onShow(): void {
    this.artList.selectHandler = (index) => this.select(this.baseIds[index] ?? this.baseId);
    this.addClick(this.baseCell, () => bestOwned(this.baseId).showDetails());
    this.addClick(this.cancleBtn, this.closeSelf);
    this.addClick(this.sureBtn, this.confirm);
  }

  override onRefresh(baseIds: readonly number[], shownId: number, onChosen: (baseId: number) => void): void {
    this.baseIds = baseIds;
    this.onChosen = onChosen;
    this.select(shownId);
    this.artList.scrollTo(0);
  }

  private select(chosenId: number): void {
    const { kind, quality } = bestOwned(chosenId);
    this.baseId = chosenId;
    this.baseCell.setLotteryData(kind, quality);
    this.artList.array = this.baseIds.map((baseId) => ({ baseId, isChosen: baseId === chosenId }));
  }

  private confirm(): void {
    this.onChosen?.(this.baseId);
    this.closeSelf();
  }
}
