import type { Node } from '#engine/scene/Node';
import { RoleSkinConfig } from '#model/player/RoleSkinConfig';
import { MonsterLineups } from '../../../net/MonsterLineups';
import type { MonsterLineup } from '../../../net/records';
import { SpineBattleRoleAnimation } from '../../figure/SpineBattleRoleAnimation';

/** The figure of a monster in a box of a view. */
export class BossPortrait {
  private readonly role = new SpineBattleRoleAnimation();
  private calls = 0;

  constructor(box: Node) {
    this.role.setToParent(box);
    // Faces left, as in the battle.
    this.role.scaleX = -1;
  }

  hide(): void {
    this.calls++;
    this.role.visible = false;
  }

  /**
   * Shows the monster when the server has sent its lineup, and returns name and lineup for the rest of the view. Null
   * if the server sends none or one without a figure, or if the view has meanwhile closed or shows another monster.
   */
  async showMonster(monsterId: number, isBeaten = false): Promise<{ name: string; lineup: MonsterLineup } | null> {
    this.hide();
    const call = this.calls;
    const lineup = await MonsterLineups.ins.get(monsterId);
    if (!lineup?.fighterModelInfo || call !== this.calls || !this.role.isValid) return null;
    return { name: this.show(lineup, isBeaten), lineup };
  }

  /** Shows any figure, by a row of `RoleSkinLO`. */
  showSkin(modelId: string): void {
    this.calls++;
    RoleSkinConfig.showModel({ modelId }, this.role);
    this.role.visible = true;
  }

  /** A beaten monster is grey and doesn't move. Returns its name. */
  show({ fighterModelInfo: model }: MonsterLineup, isBeaten = false): string {
    this.calls++;
    const name = RoleSkinConfig.showModel(model, this.role);
    this.role.visible = true;
    this.role.spine.gray = isBeaten;
    if (isBeaten) this.role.pauseAni();
    return model.name || name;
  }
}
