import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, view } from '#ui/layout/pieces';
import type { BattleFighterVo } from '../../../sim/data/BattleInitInfo';
import { fightersOf } from '../../../sim/rooms/SHNvNBattleScene';
import { isOwnFighter } from '../../room/isOwnFighter';
import { BattleRewardListView } from './BattleRewardListView';
import { ResultCrest } from './ResultCrest';
import { ResultScene } from './ResultScene';

const BattleSpineResultWinH = bind(ResultScene, {
  crestView: view(() => ResultCrest, { x: 0, y: 120 }),
  winnerTF: label('', { x: 0, y: -32, w: 560, size: TypeSize.title, color: Look.paper, stroke: Look.ink }),
  rewardView: view(() => BattleRewardListView, { x: 0, y: -120 }),
});

const isPlayer = ({ playerId }: BattleFighterVo) => !!playerId;

/** The simplest result: the winner and any rewards. In a replay the player may be the defender or neither side. */
@component('BattleSpineResultWin')
export class BattleSpineResultWin extends BattleSpineResultWinH {
  override onRefresh(): void {
    if (!this.config) return;
    const { isWin, reprot } = this.config;
    const { attackerList, attackerVo, defenderList, defendVo } = reprot?.battleInitInfo ?? {};
    const attackers = fightersOf(attackerList, attackerVo);
    const defenders = fightersOf(defenderList, defendVo);
    const isBetweenOthers = [attackers, defenders].every((side) => side.some(isPlayer) && !side.some(isOwnFighter));
    const winner = (isWin ? attackers : defenders)[0];
    this.winnerTF.text = isBetweenOthers ? `${winner?.modelInfo?.name ?? ''}获胜` : '';
    this.crestView.play(isBetweenOthers || isWin !== defenders.some(isOwnFighter));
    this.rewardView.onSetResult(this.config);
  }
}
