import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { AnsweringHelper } from '../AnsweringHelper';
import { AnsweringModule } from '../AnsweringModule';
import type { Judged } from '../AnsweringMsg';

/** From this many signs on an option is written small. */
const LONG_TEXT = 6;
const MARK = { x: 112, y: 24, w: 56, h: 56, visible: false };

const AnsweringAnsItemH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, w: 272, h: 96, stretch: true }),
    letterImg: image('', { x: -96, y: 0, w: 48, h: 48 }),
    ansTF: label('', { x: 24, y: 0, w: 184, h: 72 }),
    yesImg: image('ui_check', MARK),
    noImg: image('ui_cross', MARK),
  },
  { w: 272, h: 96 },
);

/** One of the four options of a question. */
@component('AnsweringAnsItem')
export class AnsweringAnsItem extends AnsweringAnsItemH {
  private letter = '';
  private isRightOption = false;

  override onShow(): void {
    this.addClick(this, () => AnsweringModule.ins.checkOption(this.letter));
  }

  setData(option: string, rightLetter: string): void {
    const { letter, text } = AnsweringHelper.splitOption(option);
    this.letter = letter;
    this.isRightOption = letter === rightLetter;
    this.ansTF.text = text;
    this.ansTF.fontSize = text.length >= LONG_TEXT ? TypeSize.small : TypeSize.large;
    this.yesImg.visible = this.noImg.visible = false;
    this.highlight(letter === AnsweringModule.ins.curAnsType);
  }

  showVerdict([isRight, sentLetter]: Judged): void {
    const wasSent = sentLetter === this.letter;
    this.highlight(wasSent);
    this.yesImg.visible = this.isRightOption || (wasSent && isRight);
    this.noImg.visible = wasSent && !isRight;
  }

  private highlight(isOn: boolean): void {
    [this.letterImg.skin, this.bgImg.skin] = AnsweringHelper.getAnsStateImg(this.letter, isOn) ?? ['', ''];
  }
}
