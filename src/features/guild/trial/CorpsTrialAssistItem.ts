import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { BoundaryHelper } from '#main/tasks/realm/BoundaryHelper';
import { PlayerModule } from '#model/player/PlayerModule';
import { CorpsTrialValueConfigLO as Values } from '#tables/guildTrial/CorpsTrialValueConfigLO';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, image } from '#ui/layout/pieces';
import { CorpsMemberRow } from '../members/CorpsMemberRow';
import { CorpsTrialModule } from './CorpsTrialModule';
import { CorpsTrialNetCmd } from './CorpsTrialNetCmd';
import type { TrialMember } from './records';

const CorpsTrialAssistItemH = bind(CorpsMemberRow, {
  boundaryImg: image('', { x: 80, y: 0, scale: 0.56 }),
  assistBtn: button('救援', { x: 208, y: -28, w: 128, h: 64 }),
});

/** A member who could be helped. */
@component('CorpsTrialAssistItem')
export class CorpsTrialAssistItem extends CorpsTrialAssistItemH {
  declare dataSource: TrialMember;

  setData(member: TrialMember, onAssisted?: (helpedIds: readonly Id[]) => void): void {
    const { playerInfo, jobType } = member;
    const left = helpLeft(member);
    this.showPlayer(playerInfo);
    this.showJob(jobType);
    this.boundaryImg.skin = BoundaryHelper.getTitlePath(playerInfo.title, playerInfo.boundary);
    this.stateTF.text = `可被救援 ${left}/${Values.MAX_BE_ASSIST_TIMES}`;
    this.stateTF.color = left > 0 ? Look.jade : Look.fadedInk;
    this.assistBtn.gray = left <= 0 || isSelf(member);
    this.setTap(() => assist(member, onAssisted), this.assistBtn);
  }
}

function assist(member: TrialMember, onAssisted?: (helpedIds: readonly Id[]) => void): void {
  if (isSelf(member)) App.tips.toast('不能援助自己');
  else if (helpLeft(member) <= 0) App.tips.toast('已达最大被援助次数');
  else if (CorpsTrialModule.ins.residueAssistTimes <= 0) App.tips.toast('已无援助次数');
  else {
    CorpsTrialNetCmd.ins.assistance(member.playerInfo.id, (helpedIds) => {
      if (helpedIds.length === 0) App.tips.toast('援助失败');
      onAssisted?.(helpedIds);
    });
  }
}

function helpLeft({ beAssistedTimes }: TrialMember): number {
  return Math.max(0, Values.MAX_BE_ASSIST_TIMES - beAssistedTimes);
}

function isSelf({ playerInfo }: TrialMember): boolean {
  return isSameId(playerInfo.id, PlayerModule.ins.id);
}
