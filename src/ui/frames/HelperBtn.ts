import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '../base/CBaseView';
import { bind } from '../layout/bind';
import { image } from '../layout/pieces';
import { HelpWin } from './HelpWin';

// The button is larger than its picture, so that a thumb hits it.
const HelperBtnH = bind(CBaseView, { iconImg: image('icon_help', { x: 0, y: 0, w: 48, h: 48 }) }, { w: 72, h: 72 });

/** The question mark beside a title. A tap explains the function. */
@component('HelperBtn')
export class HelperBtn extends HelperBtnH {
  /** Id of the help text. Without one the button is hidden. */
  private _helpId = '';

  get helpId(): string {
    return this._helpId;
  }

  set helpId(id: string | undefined) {
    this._helpId = id ?? '';
    this.visible = this._helpId !== '';
  }

  override onShow(): void {
    this.addClick(this, () => HelpWin.openUI(this._helpId));
  }
}
