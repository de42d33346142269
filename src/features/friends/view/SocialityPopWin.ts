import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button, richText, row, stack, title } from '#ui/layout/pieces';

type OnAnswer = (isSure: boolean) => void;

const SocialityPopWinH = bind(CBaseWin, {
  titleTF: title(''),
  textBox: stack({ w: 560, h: 160 }, { descHTML: richText('', { w: 512, size: TypeSize.large, align: 'center' }) }),
  bottomBox: row({ gap: 24 }, { cancelBtn: button('取消'), sureBtn: button('确认', { main: true }) }),
});

/** Asks before a friendship is ended. It answers once: with false, however else it is closed. */
@component('SocialityPopWin')
export class SocialityPopWin extends SocialityPopWinH {
  private onAnswer: OnAnswer | undefined;

  override onShow(): void {
    this.addClick(this.cancelBtn, this.closeSelf);
    this.addClick(this.sureBtn, this.confirm);
  }

  override onRefresh(text: string, titleText: string, onAnswer: OnAnswer): void {
    this.answer(false);
    this.onAnswer = onAnswer;
    this.titleTF.text = titleText;
    this.descHTML.text = text;
  }

  override onClose(): void {
    this.answer(false);
  }

  private confirm(): void {
    this.answer(true);
    this.closeSelf();
  }

  private answer(isSure: boolean): void {
    const { onAnswer } = this;
    this.onAnswer = undefined;
    onAnswer?.(isSure);
  }
}
