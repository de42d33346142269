import { Layout } from '#engine/layout/Layout';
import { Node } from '#engine/scene/Node';
import { Piece, type Place } from '#ui/layout/Piece';
import { RewardRow } from './RewardRow';

const CELL_SIZE = 110;
const GAP = 16;
/** What a name below a cell needs. */
const NAME_ROOM = 36;

export interface RewardRowOptions extends Place {
  justify?: 'start' | 'center' | 'end';
  /** The cells' names stand below them. */
  hasNames?: boolean;
}

/** A piece of a layout: rewards or costs side by side, as wide as the column around them. Code sets `array`. */
export function rewardRow(options: RewardRowOptions = {}): Piece<RewardRow> {
  const make = () => {
    const { hasNames = false } = options;
    const below = hasNames ? NAME_ROOM : 0;
    const node = new Node().size(560, CELL_SIZE + below);
    Object.assign(node.addComponent(Layout), {
      type: 'grid',
      resizeMode: options.h === undefined ? 'length' : 'none',
      spacingX: hasNames ? 2 * GAP : GAP,
      spacingY: GAP + below,
      paddingBottom: below,
      justify: options.justify ?? 'center',
    } satisfies Partial<Layout>);
    return Object.assign(node.addComponent(RewardRow), { hasNames });
  };
  return new Piece(make, { fill: true, ...options });
}
