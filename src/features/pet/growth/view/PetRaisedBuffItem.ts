import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import { type PetBuff, PetBuffBox } from '../../view/PetBuffBox';

const PetRaisedBuffItemH = bind(CBaseView, {
  buffBox: view(() => PetBuffBox),
  upImg: image('arrow_better', { x: 44, y: 44, w: 44, h: 44 }),
});

/** A passive, marked when the last star has raised it. */
@component('PetRaisedBuffItem')
export class PetRaisedBuffItem extends PetRaisedBuffItemH {
  setData(buff: PetBuff, isUp: boolean): void {
    this.buffBox.setData(buff);
    this.upImg.visible = isUp;
  }
}
