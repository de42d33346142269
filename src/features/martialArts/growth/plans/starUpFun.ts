import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { cardRewards } from '../../model/cardAttrs';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { StarUpResult } from '../../records';

/** The cards of a reply, at their new stars, in the window of rewards. */
export function starUpFun({ martialArtsVos = [], rewardResults = [] }: StarUpResult): void {
  const cards = martialArtsVos.flatMap((contents) =>
    cardRewards(contents.baseId, contents.star).map((reward) => ({ ...reward, contents, mail: false })),
  );
  // The player had these already: no great art among them is celebrated.
  MartialArtsModule.ins.updateFilterBackMarOnlyIds(cards);
  RewardModel.ins.writeIn([...cards, ...rewardResults], RewardWriteMode.TIPS);
}
