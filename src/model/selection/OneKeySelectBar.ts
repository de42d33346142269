import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button, image, label, view } from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import type { QualitySetting } from './QualitySetting';
import type { Selection } from './Selection';

const SELECT = { text: '一键选择', color: '#373F6D', skin: 'img_btn_blue01' };
const CANCEL = { text: '取消', color: '#6E3B3B', skin: 'img_btn_red01' };

const OneKeySelectBarH = bind(
  CBaseView,
  {
    qualityMenu: view(() => CommonSelectMenuButton, { w: 288 }, { isUp: true }),
    oneKeyBtn: button(
      '',
      { skin: '', h: 72 },
      {
        oneKeyImg: image('', { w: 208, h: 72, stretch: true }),
        oneKeyTF: label('', { size: TypeSize.large, bold: true }),
      },
    ),
  },
  { flow: 'row', gap: 24 },
);

/** The bar below a list to pick from, with a menu of qualities and a button that picks all up to the chosen one. */
@component('OneKeySelectBar')
export class OneKeySelectBar extends OneKeySelectBarH {
  /** Draws the bar. Its owner handles the taps on `oneKeyBtn`. */
  show(setting: QualitySetting, selection: Selection): void {
    const { text, color, skin } = selection.isOneKey ? CANCEL : SELECT;
    this.oneKeyTF.text = text;
    this.oneKeyTF.fontColor = color;
    this.oneKeyImg.skin = skin;
    this.qualityMenu.setMenu(setting.getMenuInfo(), ({ key }) => setting.saveSettingInfo(Number(key)));
    const chosen = setting.getSelectMenuInfo()?.key;
    if (chosen !== undefined) this.qualityMenu.showKeySelect(chosen);
  }
}
