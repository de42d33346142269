import { component } from '#engine/scene/ClassRegistry';
import { Look } from '#ui/layout/look';
import { CommonCircleBtn } from './CommonCircleBtn';

/** A round button that stands on paper: its caption is in ink, below the icon. */
@component('MoreCircleBtn')
export class MoreCircleBtn extends CommonCircleBtn {
  override onInit(): void {
    super.onInit();
    this.nameTF.fontColor = Look.ink;
    this.nameTF.stroke = 0;
    this.nameTF.y -= 8;
  }
}
