import { BattleResult } from '#battle/sim/data/BattleResult';
import { component } from '#engine/scene/ClassRegistry';
import { CARD_SIZE } from '#features/chat/ChatReg';
import type { ChatRecord } from '#features/chat/records';
import { App } from '#framework/App';
import { isSameId } from '#framework/isSameId';
import { ClaimableCell } from '#model/claim/ClaimableCell';
import { ClaimState } from '#model/claim/ClaimState';
import { PlayerModule } from '#model/player/PlayerModule';
import { SparValueConfigLO as Value } from '#tables/spar/SparValueConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import type { SparOutcome } from '../records';
import { SparModule } from '../SparModule';
import { SparNetCmd } from '../SparNetCmd';
import { SparSide } from './SparSide';

const SparFinishCardItemH = bind(
  CBaseView,
  {
    bgImg: image('ui_banner_red', { x: 0, y: 0, ...CARD_SIZE }),
    againstImg: image('result_swords', { x: 0, y: 16, w: 80, h: 80 }),
    attackerView: view(() => SparSide, { x: -132, y: 0 }),
    defenderView: view(() => SparSide, { x: 132, y: 0 }),
    rewardBox: view(() => ClaimableCell, { x: 0, y: 0, scale: 0.72 }),
  },
  CARD_SIZE,
);

/** A finished spar: both sides, the winner, and a small reward for these two. */
@component('SparFinishCardItem')
export class SparFinishCardItem extends SparFinishCardItemH {
  setData({ params }: ChatRecord): void {
    const spar = params as SparOutcome | null | undefined;
    if (!spar) return;
    const { id, attacker, player: [inviter] = [], attackBaseId, defendBaseId, win } = spar;
    const hasAttackerWon = win === BattleResult.ATTACK.name;
    this.attackerView.setData(
      { ...attacker, role: attacker?.roleId, artId: attackBaseId, fight: attacker?.score },
      hasAttackerWon,
    );
    this.defenderView.setData({ ...inviter, role: inviter?.skin, artId: defendBaseId }, !hasAttackerWon);
    const reward = rewardOf(spar);
    this.rewardBox.visible = !!reward;
    this.againstImg.visible = !reward;
    if (reward) this.rewardBox.setData({ reward, state: ClaimState.CLAIMABLE, onClaim: () => claim(id) });
  }
}

function claim(id: SparOutcome['id']): void {
  if (SparModule.ins.isDrawed(id)) App.tips.toast('已领取奖励');
  else SparNetCmd.ins.drawReward(id);
}

/** What waits for the player. When time ran out, the one who had invited has won. */
function rewardOf({ id, attacker, player: [inviter] = [], win, rewards }: SparOutcome) {
  const own = PlayerModule.ins.vo.id;
  const isAttacker = isSameId(attacker?.id, own);
  const isPaid = !!rewards && SparModule.ins.reminSparDailyDrawTimes > 0 && !SparModule.ins.isDrawed(id);
  if (!isPaid || !(isAttacker || isSameId(inviter?.id, own))) return undefined;
  const hasWon = isAttacker === (win === BattleResult.ATTACK.name);
  return hasWon ? Value.SPAR_WIN_REWARD : Value.SPAR_FAIL_REWARD;
}
