import { component } from '#engine/scene/ClassRegistry';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { label, repeat, view } from '#ui/layout/pieces';
import type { TeamMember, TeamVo } from '../TeamVo';

const TeamHeadH = bind(
  CBaseView,
  {
    avatar: view(() => PlayerHead),
    nameTF: label('', { w: 160, size: TypeSize.small, ...ON_PICTURE }),
  },
  { flow: 'column', gap: 4 },
);

@component('TeamHead')
class TeamHead extends TeamHeadH {
  setData({ player, name }: TeamMember): void {
    this.avatar.setAvatar(player);
    this.nameTF.text = name;
  }
}

const TeamHeadsH = bind(
  CBaseView,
  {
    captionTF: label('', { w: 560, size: TypeSize.large, ...ON_PICTURE }),
    headBox: repeat(() => TeamHead, { flow: 'row', w: 560, h: 148, gap: 16 }),
  },
  { w: 560, h: 196 },
);

/** The members of a team side by side, for the result of a battle. */
@component('TeamHeads')
export class TeamHeads extends TeamHeadsH {
  show(team: TeamVo | undefined, place: string): void {
    this.captionTF.text = [place, team?.teamName].join('  ');
    this.headBox.show(team?.getMembers() ?? [], (item, member) => item.setData(member));
  }
}
