import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { SwitchStateMgr } from '#framework/modules/SwitchStateMgr';
import { PlantModule } from './PlantModule';
import { PlantMsg } from './PlantMsg';
import { PlantNetCmd } from './PlantNetCmd';
import type { PlantSeedVoData } from './PlantSeedVoData';
import { PlantSoilState, type PlantSoilVoData } from './PlantSoilVoData';

/** What the player's finger does on the field: the soil that is chosen, and what is sown there. */
@SingletonM
export class PlantHelper extends Listener {
  declare static readonly ins: PlantHelper;
  private chosen: PlantSoilVoData | undefined;

  isChosen(soil: PlantSoilVoData): boolean {
    return soil === this.chosen;
  }

  choose(soil: PlantSoilVoData | undefined): void {
    this.chosen = soil;
    this.updateModel(PlantMsg.GROWING);
  }

  /** What a seed is for: the chosen soil, or with the player's switch every free one. */
  get wanted(): PlantSoilVoData[] {
    const free = PlantModule.ins.soilsIn(PlantSoilState.Plantable);
    return isOneKey() ? free : free.filter((soil) => this.isChosen(soil));
  }

  /** Sows as many of the wanted soils as there are seeds. */
  async sow(seed: PlantSeedVoData): Promise<boolean> {
    const { wanted } = this;
    const soils = wanted.slice(0, seed.owned);
    if (wanted.length === 0) App.tips.toast(isOneKey() ? '没有可种植的土地' : '请选择种植土地');
    else if (soils.length === 0) App.tips.toast('种子数量不足');
    else {
      const { chosen } = this;
      const isSown = await PlantNetCmd.ins.sow(Object.fromEntries(soils.map(({ index }) => [index, seed.id])));
      // A player who has chosen another soil meanwhile goes on there.
      if (!isSown || this.chosen !== chosen) return false;
      this.choose(undefined);
      return true;
    }
    return false;
  }
}

const isOneKey = () => SwitchStateMgr.get('ONEKEY_PLANT');
