import { component } from '#engine/scene/ClassRegistry';
import { SelectCheckItemH } from './SelectCheckItem.h';

/** A check box. It drops its handler and state whenever it is hidden, so its view sets both in `onShow`. */
@component('SelectCheckItem')
export class SelectCheckItem extends SelectCheckItemH {
  _selectHandler: ((status: boolean) => void) | null = null;
  _status = false;

  override onShow(): void {
    this.addClick(this.selectBtn, this.toggle);
    this.selectImg.visible = this._status;
  }

  override onHide(): void {
    this._selectHandler = null;
    this._status = false;
  }

  get status(): boolean {
    return this._status;
  }

  /** Sets the state without calling the handler. */
  set isDefault(value: boolean) {
    this._status = value;
    this.selectImg.visible = value;
  }

  setHandler(owner: unknown, fn: (status: boolean) => void): void {
    this._selectHandler = fn.bind(owner);
  }

  private toggle(): void {
    this.isDefault = !this._status;
    this._selectHandler?.(this._status);
  }
}
