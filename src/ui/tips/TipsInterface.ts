import type { Node } from '#engine/scene/Node';
import type { CBaseView } from '../base/CBaseView';
import type { LayerTypeValue } from '../layers/LayerType';
import type { Direction } from './Direction';

/** What a tips view offers the manager. It is made once and kept, so its `autodestroy` is false. */
export interface TipsInterface extends CBaseView {
  // biome-ignore lint/suspicious/noExplicitAny: each kind of tips is given data of its own
  setData(...args: any[]): unknown;
  /** A tap on the view itself closes it too. */
  isClickSelfClose?: boolean;
  /** The tap beside the view that closes it also reaches what lies there. For buttons that slide out beside others. */
  isDrawer?: boolean;
  /** Fixes the side; the manager chooses when it is left out. */
  direction?: Direction;
  /** Above all windows when it is left out. */
  layerType?: LayerTypeValue;
  /** The mask under the view while it is open. */
  tipsMask?: Node | null;
  /** What was tapped to open it. */
  tipsTarget?: Node | null;
}
