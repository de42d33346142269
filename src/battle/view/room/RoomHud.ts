import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import type { BattleMAInfoVo } from '../../sim/data/BattleInitInfo';
import type { BattleBtnBox } from '../hud/controls/BattleBtnBox';
import type { BaseBattleScene } from './BaseBattleScene';

/** The part of the HUD that a room uses. Special modes have their own HUD. */
export interface RoomHud extends Component {
  readonly cutLayer: Node;
  /** Guides point to its buttons. */
  readonly bottomBtnBox: BattleBtnBox;
  updateRoom(room: BaseBattleScene): void;
  updateCDTime(elapsedMs: number): void;
  /** Shows the name of a martial art on its caster's side. */
  shout(info: BattleMAInfoVo | undefined, isAttacker: boolean): void;
  showAnim(): Promise<void>;
  upShowBtn(): void;
  exit(): void;
}
