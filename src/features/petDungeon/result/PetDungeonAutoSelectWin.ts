import { component } from '#engine/scene/ClassRegistry';
import { PetDungeonItemTypeConfigLO } from '#tables/petDungeon/PetDungeonItemTypeConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, repeat, title } from '#ui/layout/pieces';
import { ALL, type AutoSelectSetting, getAutoSelectSetting, saveAutoSelectSetting, type Wanted } from './autoSelect';
import { PetDungeonAutoSelectItem } from './PetDungeonAutoSelectItem';

const PetDungeonAutoSelectWinH = bind(CBaseWin, {
  titleTF: title('选取偏好'),
  descTF: label('勾选“按偏好选取”时，一键选取先带走这些', { w: 528, wrap: true, color: Look.fadedInk }),
  list: repeat(() => PetDungeonAutoSelectItem, { gap: 8, w: 528, h: 336 }),
  sureBtn: button('保存', { main: true }),
});

/** Which rewards of a run the player wants first. Only the button keeps what was changed. */
@component('PetDungeonAutoSelectWin')
export class PetDungeonAutoSelectWin extends PetDungeonAutoSelectWinH {
  private setting: AutoSelectSetting = {};

  override onShow(): void {
    this.setting = getAutoSelectSetting() ?? {};
    this.addClick(this.sureBtn, this.save);
    this.list.show(PetDungeonItemTypeConfigLO.getAll(), (item, type) =>
      item.setData(type, this.setting[type.id] ?? { isSelect: false, type: ALL }, (wanted) =>
        this.change(type.id, wanted),
      ),
    );
  }

  private change(typeId: number, wanted: Wanted): void {
    this.setting = { ...this.setting, [typeId]: wanted };
  }

  private save(): void {
    saveAutoSelectSetting(this.setting);
    this.closeSelf();
  }
}
