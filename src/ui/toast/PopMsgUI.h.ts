import { Component } from '#engine/scene/Component';
import { bind } from '../layout/bind';
import { Look, LookPicture, TypeSize } from '../layout/look';
import { image, richText, stack } from '../layout/pieces';

export const PopMsgUIH = bind(Component, {
  /** Moves and fades; the toast's own node stays in its place in the pile. */
  movingBox: stack(
    {},
    {
      bgImg: image(LookPicture.toast, { stretch: true, w: 240, h: 56 }),
      popStr: richText('', { w: 624, align: 'center', size: TypeSize.normal, color: Look.paper }),
    },
  ),
});
