import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { serverName } from '#model/player/serverName';
import { strangersRole } from '#model/player/strangersRole';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, image, label, view } from '#ui/layout/pieces';
import type { FightingOpponent } from '../records';

const GroupFightingFighterH = bind(
  CBaseView,
  {
    uiRole: view(() => RoleSpineAni, { x: 0, y: -72 }),
    plateBox: box(
      { x: 0, y: -136, w: 232, h: 80 },
      {
        plateImg: image(LookPicture.plate, { x: 0, y: 0, w: 232, h: 80, stretch: true }),
        fightTF: label('', { x: 0, y: 16, w: 216, ...ON_PICTURE }),
        areaTF: label('', { x: 0, y: -16, w: 216, size: TypeSize.small, ...ON_PICTURE }),
      },
    ),
  },
  { w: 240, h: 400 },
);

/** One of the two who are matched: the figure, its power and its server. */
@component('GroupFightingFighter')
export class GroupFightingFighter extends GroupFightingFighterH {
  show({ id, score, roleId }: FightingOpponent, isFacingLeft = false): void {
    this.plateBox.visible = true;
    this.uiRole.showRole(roleId || strangersRole());
    this.uiRole.playAni('idle', true);
    this.uiRole.node.scaleX = isFacingLeft ? -1 : 1;
    this.fightTF.text = `战力 ${StringUtil.num2Wan(score)}`;
    this.areaTF.text = serverName(id);
  }
}
