import { Layout } from '#engine/layout/Layout';
import { Node } from '#engine/scene/Node';
import { Piece, type Place } from '#ui/layout/Piece';
import { CELL_SIZE, RewardRow } from './RewardRow';

const GAP = 16;
/** What a name below a cell needs. */
const NAME_ROOM = 36;

export interface RewardRowOptions extends Place {
  justify?: 'start' | 'center' | 'end';
  /** The cells' names stand below them. */
  hasNames?: boolean;
}

/**
 * A piece of a layout: rewards or costs side by side, as wide as the column around them. Code sets `array`. Placed by
 * hand, or with a height, they keep to one line: when it holds too much, all of it is smaller.
 */
export function rewardRow(options: RewardRowOptions = {}): Piece<RewardRow> {
  const make = () => {
    const { hasNames = false } = options;
    const below = hasNames ? NAME_ROOM : 0;
    const isOneLine = options.y !== undefined || options.h !== undefined;
    const node = new Node().size(560, CELL_SIZE + below);
    Object.assign(node.addComponent(Layout), {
      type: isOneLine ? 'horizontal' : 'grid',
      resizeMode: isOneLine ? 'none' : 'length',
      spacingY: GAP + below,
      paddingBottom: below,
      align: 'center',
      justify: options.justify ?? 'center',
    } satisfies Partial<Layout>);
    return Object.assign(node.addComponent(RewardRow), { hasNames, gap: hasNames ? 2 * GAP : GAP });
  };
  return new Piece(make, { fill: true, ...options });
}
