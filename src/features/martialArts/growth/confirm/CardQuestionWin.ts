// Offered to servers, data and hosts: nothing in the game calls it.

import type { Button } from '#engine/controls/Button';
import type { Label } from '#engine/text/Label';
import { CBaseWin } from '#ui/base/CBaseWin';
import { TypeSize } from '#ui/layout/look';
import { label, title, view } from '#ui/layout/pieces';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { MartialArtsBaseCell } from '../../view/cell/MartialArtsBaseCell';

export const questionHead = () => ({
  titleTF: title('提示'),
  baseItem: view(() => MartialArtsBaseCell),
  nameTF: label('', { size: TypeSize.large }),
});

/** Base of the windows that show a card before something is done with it. */
export class CardQuestionWin extends CBaseWin {
  declare baseItem: MartialArtsBaseCell;
  declare nameTF: Label;
  declare sureBtn: Button;
  protected act: (() => void) | undefined;

  override onShow(): void {
    this.addClick(this.sureBtn, this.confirm);
  }

  override onRefresh(onlyId: number, action?: (onlyId: number) => void): void {
    this.act = () => action?.(onlyId);
    this.draw(MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId));
  }

  protected draw(card: MartialArtsVoData | undefined): void {
    this.baseItem.setData(card);
    this.nameTF.text = card?.baseLo.name ?? '';
  }

  protected confirm(): void {
    this.act?.();
    this.closeSelf();
  }
}
