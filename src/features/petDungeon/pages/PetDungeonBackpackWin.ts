import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitList } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, list, title } from '#ui/layout/pieces';
import { PetDungeonModule } from '../PetDungeonModule';

const MOST_HEIGHT = 480;

const PetDungeonBackpackWinH = bind(CBaseWin, {
  titleTF: title('行囊'),
  numTF: label('', { size: TypeSize.large }),
  hintTF: label('探索结束时，从中挑选要带走的奖励', { size: TypeSize.small, color: Look.fadedInk }),
  list: list(() => RewardCell, { grid: true, gap: 24, pad: 8, h: MOST_HEIGHT, empty: '行囊空空，前路尚远' }),
});

/** What the run has found so far. */
@component('PetDungeonBackpackWin')
export class PetDungeonBackpackWin extends PetDungeonBackpackWinH {
  override onShow(): void {
    const { info, cultivation } = PetDungeonModule.ins;
    this.numTF.text = `已得${info.pack.length}件，可带走${cultivation.getPackSize()}件`;
    this.list.array = info.pack;
    fitList(this.node, this.list, MOST_HEIGHT);
  }
}
