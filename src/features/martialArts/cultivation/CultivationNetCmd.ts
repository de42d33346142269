import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { CultivationFacade } from './CultivationFacade';
import { CultivationModule } from './CultivationModule';
import { materialRecord } from './cultivationLines';
import type { MaterialSlots } from './records';
import { MartialArtsCultivateComposeResultWin } from './view/MartialArtsCultivateComposeResultWin';
import { MartialArtsCultivateUpTierWin } from './view/MartialArtsCultivateUpTierWin';

/** The effect on the tab plays before the result comes. */
const RESULT_DELAY_MS = 1000;

/** What the player does to cultivate a card. */
@SingletonM
export class CultivationNetCmd extends CultivationFacade {
  declare static readonly ins: CultivationNetCmd;

  cultivate(maId: number, materialIds: MaterialSlots): void {
    this.netCultivate(maId, materialIds, () => CultivationModule.ins.updateCultivate(maId, materialIds));
  }

  upTier(maId: number, costMAIds: number[] | null, onDone?: () => void): void {
    this.netUpTier(maId, costMAIds, (result) => {
      RewardModel.ins.writeIn(result?.rewardResults, RewardWriteMode.TIPS);
      CultivationModule.ins.updateUpTier(maId, costMAIds ?? []);
      App.timer.once(RESULT_DELAY_MS, this, () => {
        if (MartialArtsModule.ins.martialArtsVoToOnlyId(maId)) MartialArtsCultivateUpTierWin.openUI(maId);
      });
      onDone?.();
    });
  }

  /** `onClose` runs when the player has seen the result. */
  compose(materialId: number, amount: number, onClose: () => void): void {
    this.netCompose(materialId, amount, ({ rewardResults }) =>
      MartialArtsCultivateComposeResultWin.openUI(rewardResults ?? [], onClose),
    );
  }

  oneKeyCompose(materialId: number, amount: number, onClose: () => void): void {
    this.netOneKeyCompose(materialId, amount, ({ material2Num }) => {
      const model = CultivationModule.ins;
      const before = model.material2Num(materialId);
      model.updateOneKeyCompose(material2Num);
      const gain = model.material2Num(materialId) - before;
      if (gain > 0) MartialArtsCultivateComposeResultWin.openUI([materialRecord(materialId, gain)], onClose);
    });
  }

  back(maId: number): void {
    this.netBack(maId, ({ rewards }) => {
      MartialArtsModule.ins.updateFilterBackMarOnlyIds(rewards);
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      CultivationModule.ins.updateBack(maId);
    });
  }
}
