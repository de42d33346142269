import { Component } from '#engine/scene/Component';
import { bind } from '../layout/bind';
import { Look, LookPicture, TypeSize } from '../layout/look';
import { image, richText, stack } from '../layout/pieces';

export const PopMsgUIH = bind(Component, {
  /** The part that moves and fades. The message's own node keeps its place among the others. */
  movingBox: stack(
    {},
    {
      bgImg: image(LookPicture.toast, { stretch: true, w: 240, h: 56 }),
      popStr: richText('', { w: 624, align: 'center', size: TypeSize.normal, color: Look.paper }),
    },
  ),
});
