import { createView } from '#ui/layout/bind';
import { Piece, type Place } from '#ui/layout/Piece';
import { CommonCircleBtn } from '../buttons/CommonCircleBtn';
import { CommonCircleUseAlone } from './CommonCircleUseAlone';

/** A piece of a layout: the round button of one function, visible while the function is open. */
export function circleButton(uiid: string, place: Place = {}): Piece<CommonCircleBtn> {
  return new Piece((name) => {
    const button = createView(CommonCircleBtn, name);
    button.node.addComponent(CommonCircleUseAlone).uiid = uiid;
    return button;
  }, place);
}
