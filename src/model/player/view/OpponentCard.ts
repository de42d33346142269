import { RoleSkinLO, Skill_Editor_Role } from '#tables/battle/RoleSkinLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, column, label, view } from '#ui/layout/pieces';
import { PlayerRoleConfig } from '../PlayerRoleConfig';
import { RoleSpineAni } from './RoleSpineAni';

export interface ShownOpponent {
  name: string;
  /** The opponent's fight power, in the words of the mode. */
  fight: string;
  /** "获胜积分：30" */
  gain: string;
  /** A row of `RoleSkinLO`. Without it the look of the role is shown. */
  modelId?: string | number | undefined;
  roleId?: string | number | undefined;
}

const OpponentCardH = bind(
  CBaseView,
  {
    figureBox: box({ w: 216, h: 248 }, { uiRole: view(() => RoleSpineAni, { x: 0, y: -132, scale: 1.15 }) }),
    plateBox: backed(
      column(
        { w: 208, h: 120, gap: 4, justify: 'center' },
        {
          nameTF: label('', { ...ON_PICTURE, w: 184 }),
          fightTF: label('', { ...ON_PICTURE, w: 184, size: TypeSize.small }),
          gainTF: label('', { w: 184, size: TypeSize.small, color: Look.gold }),
        },
      ),
      LookPicture.plate,
    ),
    attackBtn: button('挑战', { main: true, w: 184 }),
  },
  { w: 216, h: 472, gap: 12 },
);

/** One of several players who can be challenged, shown as their figure. Each mode extends it for its own card. */
export class OpponentCard extends OpponentCardH {
  protected showOpponent({ name, fight, gain, modelId = 0, roleId = 0 }: ShownOpponent, onAttack: () => void): void {
    this.nameTF.text = name;
    this.fightTF.text = `战力 ${fight}`;
    this.gainTF.text = gain;
    const look = RoleSkinLO.get(modelId) ?? PlayerRoleConfig.get(Number(roleId))?.roleLo;
    this.uiRole.standAs(look ?? RoleSkinLO.get(Skill_Editor_Role));
    this.setTap(onAttack, this.attackBtn);
  }
}
