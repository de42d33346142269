import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { label, view } from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { SelectCheckItem } from '#ui/widgets/SelectCheckItem';
import { getMenuInfo, type ItemType, type Wanted } from './autoSelect';

const PetDungeonAutoSelectItemH = bind(
  CBaseView,
  {
    selecBtn: view(() => SelectCheckItem, { x: -216, y: 0 }),
    nameTF: label('', { x: -168, y: 0, w: 160, align: 'left' }),
    menuItem: view(() => CommonSelectMenuButton, { x: 128, y: 0 }),
  },
  { frame: 'card', w: 528, h: 96 },
);

/** One kind of reward: whether it is wanted, and in which quality. */
@component('PetDungeonAutoSelectItem')
export class PetDungeonAutoSelectItem extends PetDungeonAutoSelectItemH {
  setData(type: ItemType, wanted: Wanted, onChange: (wanted: Wanted) => void): void {
    let current = wanted;
    const change = (part: Partial<Wanted>) => {
      current = { ...current, ...part };
      onChange(current);
    };
    this.nameTF.text = type.name;
    this.selecBtn.isDefault = wanted.isSelect;
    this.selecBtn.setHandler(this, (isSelect) => change({ isSelect }));
    const choices = getMenuInfo(type);
    this.menuItem.visible = choices.length > 0;
    this.menuItem.setMenu(choices, ({ key }) => change({ type: `${key}` }));
    this.menuItem.showKeySelect(wanted.type);
  }
}
