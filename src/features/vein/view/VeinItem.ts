import { component } from '#engine/scene/ClassRegistry';
import { SwitchStateKey, SwitchStateMgr } from '#framework/modules/SwitchStateMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { bonusText } from '../attrTexts';
import { VeinAcupointState } from '../VeinAcupointState';
import type { VeinAcupointVo } from '../VeinAcupointVo';
import { VeinHelper } from '../VeinHelper';

const VeinItemH = bind(
  CBaseView,
  {
    selectImg: image('img_jingmai_ring', { x: 0, y: 0 }),
    wenyangImg: image('ui_guang', { x: 0, y: 0, w: 144, h: 144 }),
    stateImg: image('', { x: 0, y: 0 }),
    upImg: image('arrow_better', { x: 36, y: 28, w: 32, h: 32 }),
    nameTF: label('', { x: 0, y: -48, ...ON_PICTURE }),
    attrTF: label('', { x: 0, y: -72, size: TypeSize.small, ...ON_PICTURE, color: Look.gold }),
  },
  { w: 96, h: 96 },
);

/** An acupoint on its chart. */
@component('VeinItem')
export class VeinItem extends VeinItemH {
  acupoint: VeinAcupointVo | undefined;

  override regView(): void {
    this.regViewFun(SwitchStateMgr.ins, SwitchStateMgr.STATE_CHANGE, this.followSwitch);
  }

  override onShow(): void {
    this.followSwitch();
  }

  set selected(isSelected: boolean) {
    this.selectImg.visible = isSelected;
  }

  setData(acupoint: VeinAcupointVo, onSelect: () => void): void {
    const attr = acupoint.level > 1 ? acupoint.lvConfig?.fixedValues?.[0] : undefined;
    this.acupoint = acupoint;
    this.setTap(() => acupoint.getState() !== VeinAcupointState.NOTACTIVE && onSelect());
    this.stateImg.skin = VeinHelper.getLvImg(acupoint.level);
    this.nameTF.text = acupoint.name;
    this.attrTF.text = attr ? bonusText(attr) : '';
    this.wenyangImg.visible = this.upImg.visible = acupoint.getState() === VeinAcupointState.CANWENYANG;
  }

  private followSwitch(): void {
    this.attrTF.visible = SwitchStateMgr.get(SwitchStateKey.VEIN_ATTR_SHOW);
  }
}
