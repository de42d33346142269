import { BattleUnitType } from '#battle/sim/data/BattleUnitType';
import { component } from '#engine/scene/ClassRegistry';
import { PlayerInfoWin } from '#features/profile/other/PlayerInfoWin';
import { StringUtil } from '#framework/StringUtil';
import { OpponentCard } from '#model/player/view/OpponentCard';
import type { SeekOpponent } from '../records';

/** A player who may be challenged. A tap on the figure tells more of them. */
@component('SeekwayOpponentItem')
export class SeekwayOpponentItem extends OpponentCard {
  show({ id, name, fight, obtainScore, lineupshow }: SeekOpponent, onAttack: () => void): void {
    const units = Object.values(lineupshow?.unitModelInfoMap ?? {});
    const leader = units.find(({ unitType }) => unitType === BattleUnitType.PLAYER);
    const look = { modelId: leader?.model, roleId: lineupshow?.playerInfo?.roleId };
    this.showOpponent({ name, fight: StringUtil.num2Wan(fight), gain: `获胜积分：${obtainScore}`, ...look }, onAttack);
    this.setTap(() => PlayerInfoWin.openUI(id), this.figureBox);
  }
}
