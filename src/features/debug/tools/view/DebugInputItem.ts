import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, editBox, label, row } from '#ui/layout/pieces';
import type { DebugInput } from '../DebugRegistry';

const DebugInputItemH = bind(
  CBaseView,
  {
    titleTF: label('', { w: 552, align: 'left' }),
    inputBox: row({ w: 552, gap: 8 }, { input: editBox('', { grow: true }), okBtn: button('确定', { w: 112, h: 72 }) }),
  },
  { w: 552, gap: 4 },
);

/** Runs a debug command with a text, and remembers the text. */
@component('DebugInputItem')
export class DebugInputItem extends DebugInputItemH {
  declare dataSource: DebugInput;

  override onShow(): void {
    this.addClick(this.okBtn, this.confirm);
  }

  show(): void {
    const { btnName, inputPrompt } = this.dataSource;
    this.titleTF.text = btnName;
    this.input.placeholder = inputPrompt;
    this.input.text = App.storage.get(btnName) ?? '';
  }

  private confirm(): void {
    const { btnName, btnFunc } = this.dataSource;
    const { text } = this.input;
    App.storage.set(btnName, text);
    btnFunc(text);
  }
}
