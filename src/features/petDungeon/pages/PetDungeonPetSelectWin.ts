import { component } from '#engine/scene/ClassRegistry';
import { SuperPetBaseItem } from '#features/superPet/cell/SuperPetBaseItem';
import type { SuperPetVoData } from '#features/superPet/model/SuperPetVoData';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  column,
  emptyState,
  image,
  label,
  list,
  richText,
  row,
  title,
  view,
} from '#ui/layout/pieces';
import { DungeonData } from '../DungeonData';
import { PetDungeonModule } from '../PetDungeonModule';
import { PetDungeonNetCmd } from '../PetDungeonNetCmd';
import { talentOf } from './PetDungeonMainPetDetailView';

const PetDungeonPetDeployItemH = bind(SuperPetBaseItem, {
  selectImg: image(LookPicture.selected, { x: 0, y: 0, w: 124, h: 124, stretch: true, visible: false }),
});

/** A pet to choose from, with a seal on the one that goes along. */
@component('PetDungeonPetDeployItem')
export class PetDungeonPetDeployItem extends PetDungeonPetDeployItemH {
  override setData(pet: SuperPetVoData, isSelected = false): void {
    super.setData(pet);
    this.battleBox.visible = DungeonData.ins.hasPet(pet);
    this.selectImg.visible = isSelected;
  }
}

const PetDungeonPetSelectWinH = bind(CBaseWin, {
  titleTF: title('同行灵宠'),
  cardBox: backed(
    box(
      { w: 560, h: 240 },
      {
        detailBox: row(
          { x: 0, y: 0, w: 512, h: 176, gap: 24, justify: 'start' },
          {
            deployItem: view(() => PetDungeonPetDeployItem),
            textBox: column(
              { live: true, w: 368, align: 'start', gap: 4 },
              {
                nameTF: label('', { size: TypeSize.large, align: 'left', w: 368 }),
                numLimitTF: label('', { color: Look.jade, align: 'left', w: 368 }),
                descHtml: richText('', { w: 368, color: Look.fadedInk }),
              },
            ),
          },
        ),
        emptyBox: emptyState('未选择灵宠，将独自前行', { x: 0, y: 0 }),
      },
    ),
    LookPicture.card,
  ),
  list: list(() => PetDungeonPetDeployItem, {
    grid: true,
    gap: 24,
    pad: 8,
    h: 280,
    empty: '还没有灵宠，先去孵化一只吧',
  }),
  sureBtn: button('确定', { main: true }),
});

/** Chooses the pet that goes along. A second tap on it leaves it at home. */
@component('PetDungeonPetSelectWin')
export class PetDungeonPetSelectWin extends PetDungeonPetSelectWinH {
  private selected: SuperPetVoData | undefined;

  override onShow(): void {
    this.addClick(this.sureBtn, this.confirm);
    this.list.renderHandler = (item) => item.setData(item.dataSource, item.dataSource === this.selected);
    this.list.selectHandler = (index) => {
      const pet = this.list.getItem(index);
      this.selected = pet === this.selected ? undefined : pet;
      this.redraw();
    };
    this.selected = PetDungeonModule.ins.cultivation.pet;
    this.redraw();
    this.list.scrollTo(0);
  }

  private redraw(): void {
    const { selected } = this;
    this.list.array = PetDungeonModule.ins.cultivation.petList();
    this.detailBox.visible = !!selected;
    this.emptyBox.visible = !selected;
    if (!selected) return;
    const { addPackSize, desc } = talentOf(selected.baseId);
    this.deployItem.setData(selected);
    this.nameTF.text = `${selected.name}（${selected.level}级）`;
    this.numLimitTF.text = `背包上限 +${addPackSize}`;
    this.descHtml.text = desc;
  }

  private confirm(): void {
    if (this.selected === PetDungeonModule.ins.cultivation.pet) {
      App.tips.toast('出站未变更');
      return;
    }
    PetDungeonNetCmd.ins.selectPet(this.selected?.id ?? -1);
    this.closeSelf();
  }
}
