import { Mask } from '#engine/render/Mask';
import { Piece } from '#ui/layout/Piece';
import { box, image } from '#ui/layout/pieces';

/** The night behind a prize or a boss, cut to the box that it is spread into. */
export function nightStage(name = 'theme') {
  const frame = box({ sidedAlign: 0 }, { skyImg: image(`bg_stage_${name}`, { x: 0, y: 80, w: 640, h: 1422 }) });
  const make = (nodeName: string) => frame.make(nodeName).addComponent(Mask).node;
  return { skyBox: new Piece(make, frame.place, frame.more) };
}
