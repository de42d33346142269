import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, editBox, label, title, view } from '#ui/layout/pieces';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { MartialArtsBaseCell } from '../../view/cell/MartialArtsBaseCell';

const CONSENT = '我同意';
const PROMPT = `请输入"${CONSENT}"`;

const MartialArtsTypedConfirmWinH = bind(CBaseWin, {
  titleTF: title('提示'),
  baseItem: view(() => MartialArtsBaseCell),
  nameTF: label('', { size: TypeSize.large }),
  descTF: label('', { color: Look.cinnabar }),
  tipTF: editBox(PROMPT, { w: 400 }),
  sureBtn: button('确定', { main: true }),
});

/** Shows a card, and does something with it only once the player has typed their consent. */
@component('MartialArtsTypedConfirmWin')
export class MartialArtsTypedConfirmWin extends MartialArtsTypedConfirmWinH {
  private act: (() => void) | undefined;

  override onShow(): void {
    this.addClick(this.sureBtn, this.confirm);
  }

  override onRefresh(onlyId: number, action?: (onlyId: number) => void): void {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId);
    this.act = () => action?.(onlyId);
    this.baseItem.setData(card);
    this.nameTF.text = card?.baseLo.name ?? '';
    this.descTF.text = `当前功法为${card?.qualityLo?.name ?? ''}`;
  }

  override onHide(): void {
    this.tipTF.text = '';
  }

  private confirm(): void {
    if (this.tipTF.text !== CONSENT) {
      App.tips.toast(PROMPT);
      return;
    }
    this.closeSelf();
    this.act?.();
  }
}
