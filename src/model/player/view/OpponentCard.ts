import { RoleSkinLO, Skill_Editor_Role } from '#tables/battle/RoleSkinLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, column, label, view } from '#ui/layout/pieces';
import { PlayerRoleConfig } from '../PlayerRoleConfig';
import { RoleSpineAni } from './RoleSpineAni';

export interface ShownOpponent {
  name: string;
  /** Fight power, as the mode words it. */
  fight: string;
  /** "获胜积分：30" */
  gain: string;
  /** A row of `RoleSkinLO`, else that of the role. */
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

/** One of a few players who may be challenged, as the figure that they wear. A mode's own card extends it. */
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
