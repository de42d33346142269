import { component } from '#engine/scene/ClassRegistry';
import { ClaimState, claimStateOf } from '#model/claim/ClaimState';
import type { Milestone } from '#model/claim/MilestoneMarker';
import { fillReached } from '#model/claim/milestoneFill';
import { milestoneBar } from '#model/claim/pieces';
import { FissionValueConfigLO } from '#tables/invitation/FissionValueConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, list, scroll } from '#ui/layout/pieces';
import { FissionMgr } from '../FissionMgr';
import { FissionModule } from '../FissionModule';
import { InviteTab } from '../kinds';
import { AppletInviteOtherItem, FRIEND_WIDTH } from './AppletInviteOtherItem';

const PITCH = 120;
const WIDTH = 560;

const AppletInviteOtherViewH = bind(
  CBaseView,
  {
    descTF: label('', { w: 528, color: Look.fadedInk }),
    friendList: list(() => AppletInviteOtherItem, {
      horizontal: true,
      grow: false,
      fill: false,
      w: WIDTH,
      h: 152,
      gap: 0,
    }),
    barPanel: scroll(
      { horizontal: true, h: 168 },
      { rewardBar: milestoneBar({ fill: false, pitch: PITCH, fillRule: fillReached }) },
    ),
    inviteBtn: button('邀请', { main: true }),
  },
  { w: WIDTH, h: 480, gap: 12 },
);

/** Rewards along a bar: by today's shares, or by the invited players who have reached the level. */
@component('AppletInviteOtherView')
export class AppletInviteOtherView extends AppletInviteOtherViewH {
  override onShow(): void {
    this.addClick(this.inviteBtn, () => FissionMgr.ins.fissionInviteOrShare());
  }

  setData(tab: InviteTab): void {
    const isDaily = tab === InviteTab.DAILY;
    const model = FissionModule.ins;
    const progress = model.progressOf(tab);
    const friends = [...FissionMgr.ins.getPlayerInformations, undefined].slice(0, isDaily ? 1 : undefined);
    this.friendList.array = friends.map((invitee, index) => ({ invitee, isLastItem: index === friends.length - 1 }));
    this.friendList.w = Math.min(WIDTH, friends.length * FRIEND_WIDTH);
    this.descTF.text = isDaily
      ? `今日已邀请${progress}次，每日零点重计`
      : `已有${progress}位好友升至${FissionValueConfigLO.ACC_INVITE_MIN_LEVEL}级`;

    const draw = (id: number) =>
      isDaily ? FissionMgr.ins.requestDrawDailyInviteReward(id) : FissionMgr.ins.requestDrawAccInviteReward(id);
    const steps = model
      .rewardLos(tab)
      .map(({ id, rewards }) => ({ id, rewards, state: claimStateOf(progress >= id, model.isDrawReward(id, tab)) }));
    const milestones = steps.map(({ id, rewards, state }): Milestone => {
      const reward = rewards?.item1st;
      return { threshold: id, text: `${id}人达标`, prize: reward && { reward, state, onClaim: () => draw(id) } };
    });
    this.rewardBar.show(progress, milestones);
    this.barPanel.scrollToOffset({ x: nextStep(steps.map(({ state }) => state)) * PITCH, y: 0 });
  }
}

/** The first reward that can be claimed, else the first that is still to come, else the last. */
function nextStep(states: readonly ClaimState[]): number {
  const found = [states.indexOf(ClaimState.CLAIMABLE), states.indexOf(ClaimState.UNREACHED), states.length - 1];
  return found.find((index) => index >= 0) ?? 0;
}
