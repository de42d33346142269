import type { Node } from '#engine/scene/Node';
import type { CBaseView } from '../base/CBaseView';
import type { LayerTypeValue } from '../layers/LayerType';
import type { Direction } from './Direction';

/** The part of a tips view that the manager uses. The view is created once and kept, so its `autodestroy` is false. */
export interface TipsInterface extends CBaseView {
  // biome-ignore lint/suspicious/noExplicitAny: each kind of tips is given data of its own
  setData(...args: any[]): unknown;
  /** Whether a tap on the view itself closes it, too. */
  isClickSelfClose?: boolean;
  /** For buttons that slide out beside others: the tap that closes the view also reaches what lies beside it. */
  isDrawer?: boolean;
  /** The side on which the view stands. By default the manager chooses it. */
  direction?: Direction;
  /** The layer of the view. The default is above all windows. */
  layerType?: LayerTypeValue;
  /** The mask under the view while it is open. */
  tipsMask?: Node | null;
  /** The node that was tapped to open the view. */
  tipsTarget?: Node | null;
}
