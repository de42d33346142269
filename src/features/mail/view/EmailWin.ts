import { component } from '#engine/scene/ClassRegistry';
import { EmailWinH } from './EmailWin.h';

/** The mailbox as a window. */
@component('EmailWin')
export class EmailWin extends EmailWinH {
  override onShow(): void {
    this.tabView.onUpdate();
  }
}
