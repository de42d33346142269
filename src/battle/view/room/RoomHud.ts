import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import type { BattleMAInfoVo } from '../../sim/data/BattleInitInfo';
import type { BattleBtnBox } from '../hud/controls/BattleBtnBox';
import type { BaseBattleScene } from './BaseBattleScene';

/** What a room asks of the view that lies over it. Special modes have their own. */
export interface RoomHud extends Component {
  readonly cutLayer: Node;
  /** Guides point at its buttons. */
  readonly bottomBtnBox: BattleBtnBox;
  updateRoom(room: BaseBattleScene): void;
  updateCDTime(elapsedMs: number): void;
  /** Shows the name of a martial art on that side. */
  shout(info: BattleMAInfoVo | undefined, isAttacker: boolean): void;
  showAnim(): Promise<void>;
  upShowBtn(): void;
  exit(): void;
}
