import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { image, label } from '#ui/layout/pieces';
import { CorpsHelper } from '../CorpsHelper';
import type { CorpsMember } from '../records';
import { CorpsMemberRow } from './CorpsMemberRow';

const CorpsOtherMemberItemH = bind(CorpsMemberRow, {
  donateImg: image('', { x: 148, y: -24, w: 40, h: 40 }),
  donateTF: label('', { x: 174, y: -24, w: 96, align: 'left' }),
});

/** A member of a guild that the player looks at. */
@component('CorpsOtherMemberItem')
export class CorpsOtherMemberItem extends CorpsOtherMemberItemH {
  setData(member: CorpsMember): void {
    this.showMember(member);
    this.donateImg.skin = CorpsHelper.contributionIcon;
    this.donateTF.text = `${member.currentDonate ?? 0}`;
  }
}
