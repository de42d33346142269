import { BattleType } from '#battle/sim/data/BattleType';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { LayerType } from '#ui/layers/LayerType';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { DharmaModule } from '../DharmaModule';

const giveUp = (): void => BattleRoomMgr.ins.skip(BattleType.DHARMA.name);

/** The run goes on meanwhile. */
export function askToGiveUp(): void {
  const text = `中途退出视为落败，下次从第${DharmaModule.ins.waveAfterDefeat + 1}波重新闯起`;
  ConfirmWin.openTips(text, giveUp, LayerType.BATTLE_UP);
}

/** For when nothing can be given up any more. */
export function closeGiveUpQuestion(): void {
  ConfirmWin.withdraw(giveUp);
}
