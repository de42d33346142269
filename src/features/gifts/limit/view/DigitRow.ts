import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, repeat } from '#ui/layout/pieces';

@component('ChargeDigit')
class ChargeDigit extends bind(CBaseView, { digitImg: image('', { w: 32, h: 56 }) }, { w: 28, h: 44 }) {}

const DigitRowH = bind(CBaseView, {
  digitBox: repeat(() => ChargeDigit, { flow: 'row', w: 280, h: 44, gap: 0, justify: 'start' }),
});

/** A number, with a picture for each of its digits. */
@component('DigitRow')
export class DigitRow extends DigitRowH {
  set value(value: number) {
    this.digitBox.show([...`${value}`], (item, digit) => {
      item.digitImg.skin = `img_bfjl_0${digit}`;
    });
  }
}
