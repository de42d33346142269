import { Layout } from '#engine/layout/Layout';
import { Node } from '#engine/scene/Node';
import { Piece, type Place } from '#ui/layout/Piece';
import { RewardRow } from './RewardRow';

const CELL_SIZE = 110;
const GAP = 16;

export interface RewardRowOptions extends Place {
  justify?: 'start' | 'center' | 'end';
}

/** A piece of a layout: rewards or costs side by side, as wide as the column around them. Code sets `array`. */
export function rewardRow(options: RewardRowOptions = {}): Piece<RewardRow> {
  const make = () => {
    const node = new Node().size(560, CELL_SIZE);
    Object.assign(node.addComponent(Layout), {
      type: 'grid',
      resizeMode: options.h === undefined ? 'length' : 'none',
      spacingX: GAP,
      spacingY: GAP,
      justify: options.justify ?? 'center',
    } satisfies Partial<Layout>);
    return node.addComponent(RewardRow);
  };
  return new Piece(make, { fill: true, ...options });
}
