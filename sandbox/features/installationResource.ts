import type { InstallationResourceCommands } from '#features/homestead/buildings/records';
import { InstallationResourceModuleIdx as Idx } from '#net/protocol/InstallationResourceModuleIdx';
import { feature, refuse } from '../game/feature';
import { amountsOf } from '../game/records';
import { findBuilding, settle, yieldOf } from '../homestead/estate';
import installation from './installation';

/** What gathers in the buildings; `installation.ts` keeps it. */
export default feature<undefined, InstallationResourceCommands>({
  module: Idx.MODULE,
  loginData: (_none, player) => ({ resourcesMap: player.stateOf(installation).stocks }),
  answers: {
    [Idx.COMMAND_SHOW_RESOURCE]: (_none, { installIds }, player) =>
      player
        .stateOf(installation)
        .stocks.filter(({ installId }) => installIds.some((id) => `${id}` === `${installId}`)),
    [Idx.COMMAND_GATHER](_none, { installIds }, player) {
      const estate = player.stateOf(installation);
      const fetched = installIds.flatMap((id) => {
        const building = findBuilding(estate, id);
        const stock = settle(estate, player, building);
        const amount = Math.floor(stock?.num ?? 0);
        if (!stock || amount < 1) return [];
        stock.num -= amount;
        stock.rewardTimes = 0;
        return [{ stock, things: amountsOf(`${yieldOf(building)?.thing}_${amount}`) }];
      });
      if (fetched.length === 0) refuse('还没有产出');
      player.tell('HOUSE_HARVEST');
      return {
        results: fetched.map(({ stock }) => stock),
        rewardResults: player.give(fetched.flatMap(({ things }) => things)),
      };
    },
  },
});
