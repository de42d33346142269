import { TeamDungeonModule } from '#features/bounty/TeamDungeonModule';
import { JiangHuOrderApplyWin } from '#features/bounty/view/JiangHuOrderApplyWin';
import { PlayerModule } from '#model/player/PlayerModule';
import type { Sample } from '../Sample';
import { teamOf } from './JiangHuReadyWin';

export const sample: Sample = async ({ login }) => {
  await login();
  const model = TeamDungeonModule.ins;
  const { position2Player, ...team } = teamOf(PlayerModule.ins.id);
  model.enterTeam({ ...team, position2Player: {} });
  for (const player of Object.values(position2Player ?? {})) model.onApply(player);
  JiangHuOrderApplyWin.openUI();
};
