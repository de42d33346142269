import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, prefabOf } from '#ui/layout/bind';
import { image, row } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';

/** One digit. */
@component('ChargeDigit')
class ChargeDigit extends bind(CBaseView, { digitImg: image('', { w: 32, h: 56 }) }, { w: 28, h: 44 }) {}

const DigitRowH = bind(CBaseView, { digitBox: row({ w: 280, h: 44, gap: 0, justify: 'start' }) });

/** A number, with a picture for each of its digits. */
@component('DigitRow')
export class DigitRow extends DigitRowH {
  private readonly digits: ChargeDigit[] = [];

  set value(value: number) {
    UIUtil.simpleReuse(this.digitBox, this.digits, prefabOf(ChargeDigit), [...`${value}`], (digit: ChargeDigit) => {
      digit.digitImg.skin = `img_bfjl_0${digit.dataSource}`;
    });
  }
}
