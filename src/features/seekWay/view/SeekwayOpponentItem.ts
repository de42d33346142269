import { BattleUnitType } from '#battle/sim/data/BattleUnitType';
import { component } from '#engine/scene/ClassRegistry';
import { PlayerInfoWin } from '#features/profile/other/PlayerInfoWin';
import { StringUtil } from '#framework/StringUtil';
import { PlayerRoleConfig } from '#model/player/PlayerRoleConfig';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, column, label, view } from '#ui/layout/pieces';
import type { SeekOpponent } from '../records';

const SeekwayOpponentItemH = bind(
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

/** One whom the player may challenge. A tap on the figure tells more of them. */
@component('SeekwayOpponentItem')
export class SeekwayOpponentItem extends SeekwayOpponentItemH {
  show(opponent: SeekOpponent, onAttack: () => void): void {
    const { id, name, fight, obtainScore } = opponent;
    this.nameTF.text = name;
    this.fightTF.text = `战力 ${StringUtil.num2Wan(fight)}`;
    this.gainTF.text = `获胜积分：${obtainScore}`;
    this.uiRole.standAs(lookOf(opponent));
    this.setTap(() => PlayerInfoWin.openUI(id), this.figureBox);
    this.setTap(onAttack, this.attackBtn);
  }
}

function lookOf({ lineupshow }: SeekOpponent) {
  const units = Object.values(lineupshow?.unitModelInfoMap ?? {});
  const leader = units.find(({ unitType }) => unitType === BattleUnitType.PLAYER);
  return RoleSkinLO.get(leader?.model ?? 0) ?? PlayerRoleConfig.get(lineupshow?.playerInfo?.roleId ?? 0)?.roleLo;
}
