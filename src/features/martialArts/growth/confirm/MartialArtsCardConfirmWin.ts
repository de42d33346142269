import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button, label, title, view } from '#ui/layout/pieces';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { MartialArtsBaseCell } from '../../view/cell/MartialArtsBaseCell';

const MartialArtsCardConfirmWinH = bind(CBaseWin, {
  titleTF: title('提示'),
  baseItem: view(() => MartialArtsBaseCell),
  nameTF: label('', { size: TypeSize.large }),
  sureBtn: button('确定', { main: true }),
});

/** Shows a card before something is done with it. */
@component('MartialArtsCardConfirmWin')
export class MartialArtsCardConfirmWin extends MartialArtsCardConfirmWinH {
  private act: (() => void) | undefined;

  override onShow(): void {
    this.addClick(this.sureBtn, this.confirm);
  }

  override onRefresh(onlyId: number, action?: (onlyId: number) => void): void {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId);
    this.act = () => action?.(onlyId);
    this.baseItem.setData(card);
    this.nameTF.text = card?.baseLo.name ?? '';
  }

  private confirm(): void {
    this.act?.();
    this.closeSelf();
  }
}
