import { component } from '#engine/scene/ClassRegistry';
import { isSameId } from '#framework/isSameId';
import { PlayerModule } from '#model/player/PlayerModule';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, view } from '#ui/layout/pieces';
import type { BattleFighterVo } from '../../../sim/data/BattleInitInfo';
import { fightersOf } from '../../../sim/rooms/SHNvNBattleScene';
import { BattleRewardListView } from './BattleRewardListView';
import { ResultCrest } from './ResultCrest';
import { ResultScene } from './ResultScene';

const BattleSpineResultWinH = bind(ResultScene, {
  crestView: view(() => ResultCrest, { x: 0, y: 120 }),
  winnerTF: label('', { x: 0, y: -32, w: 560, size: TypeSize.title, color: Look.paper, stroke: Look.ink }),
  rewardView: view(() => BattleRewardListView, { x: 0, y: -120 }),
});

const isOwn = ({ playerId }: BattleFighterVo) => isSameId(playerId, PlayerModule.ins.vo.id);
const isPlayer = ({ playerId }: BattleFighterVo) => !!playerId;

/** The plainest result: who has won, and what, if anything. In a replay the player may be the defender, or neither. */
@component('BattleSpineResultWin')
export class BattleSpineResultWin extends BattleSpineResultWinH {
  override onRefresh(): void {
    if (!this.config) return;
    const { isWin, reprot } = this.config;
    const { attackerList, attackerVo, defenderList, defendVo } = reprot?.battleInitInfo ?? {};
    const attackers = fightersOf(attackerList, attackerVo);
    const defenders = fightersOf(defenderList, defendVo);
    const isBetweenOthers = [attackers, defenders].every((side) => side.some(isPlayer) && !side.some(isOwn));
    const winner = (isWin ? attackers : defenders)[0];
    this.winnerTF.text = isBetweenOthers ? `${winner?.modelInfo?.name ?? ''}获胜` : '';
    this.crestView.play(isBetweenOthers || isWin !== defenders.some(isOwn));
    this.rewardView.onSetResult(this.config);
  }
}
