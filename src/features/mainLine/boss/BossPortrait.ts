import type { MonsterLineup } from '#battle/net/records';
import { SpineBattleRoleAnimation } from '#battle/view/figure/SpineBattleRoleAnimation';
import type { Node } from '#engine/scene/Node';
import { RoleSkinConfig } from '#model/player/RoleSkinConfig';

/** The figure of a boss in a box of some view. */
export class BossPortrait {
  private readonly role = new SpineBattleRoleAnimation();

  constructor(box: Node) {
    this.role.setToParent(box);
    // It comes from the right, as in the battle.
    this.role.scaleX = -1;
  }

  /** Until the server has told who it is. */
  hide(): void {
    this.role.visible = false;
  }

  /** One that is beaten stands still and grey. Gives its name. */
  show({ fighterModelInfo: model }: MonsterLineup, isBeaten = false): string {
    const name = RoleSkinConfig.showModel(model, this.role);
    this.role.visible = true;
    this.role.spine.gray = isBeaten;
    if (isBeaten) this.role.pauseAni();
    return model.name || name;
  }
}
