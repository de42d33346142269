import { Layout } from '#engine/layout/Layout';
import { Node } from '#engine/scene/Node';
import { Piece, type Place } from '#ui/layout/Piece';
import { CELL_SIZE, RewardRow } from './RewardRow';

const GAP = 16;
/** Height of a name below a cell. */
const NAME_ROOM = 36;

export interface RewardRowOptions extends Place {
  justify?: 'start' | 'center' | 'end';
  /** Names are shown below the cells. */
  hasNames?: boolean;
}

/**
 * A piece of a layout: rewards or costs side by side, as wide as the column around them. Code sets `array`. With a
 * given `y` or height they keep to one line, and get smaller if they are too many.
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
