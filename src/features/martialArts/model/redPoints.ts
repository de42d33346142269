import { DrawState } from '#features/firstAchieve/FirstAchieveModel';
import { GemstoneModule } from '#features/gemstone/model/GemstoneModule';
import { MartialArtsEquipMgr } from '#features/martialArtsEquip/model/MartialArtsEquipMgr';
import { RedPointId as Red } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { TaskModule } from '#main/tasks/TaskModule';
import { keepRedPoints } from '#model/keepRedPoints';
import { MartialArtsAchievementConfigLO } from '#tables/martialArts/MartialArtsAchievementConfigLO';
import { MartialArtsCampMgr } from '../camp/MartialArtsCampMgr';
import { CultivationModule } from '../cultivation/CultivationModule';
import { MartialArtsDeployMgr } from '../deploy/MartialArtsDeployMgr';
import { MartialArtsOneKeyMgr } from '../growth/MartialArtsOneKeyMgr';
import { MartialArtsSelectMgr } from '../growth/MartialArtsSelectMgr';
import { MartialArtsHandBookMgr } from '../handbook/MartialArtsHandBookMgr';
import { MartialArtsZhaoshiMgr } from '../moves/MartialArtsZhaoshiMgr';
import { MartialArtsSkinMgr } from '../skin/MartialArtsSkinMgr';
import { MartialArtsModule } from './MartialArtsModule';
import type { MartialArtsVoData } from './MartialArtsVoData';
import { MartialArtsConfig } from './rows/MartialArtsConfig';

/** Called at every login. */
export function keepMartialArtsRedPoints(): void {
  const [model, deploy, moves] = [MartialArtsModule.ins, MartialArtsDeployMgr.ins, MartialArtsZhaoshiMgr.ins];
  const [handbook, oneKey] = [MartialArtsHandBookMgr.ins, MartialArtsOneKeyMgr.ins];
  const whatCardsGrowBy = [
    model,
    deploy,
    moves,
    MartialArtsCampMgr.ins,
    MartialArtsSkinMgr.ins,
    CultivationModule.ins,
    MartialArtsEquipMgr.ins,
    GemstoneModule.ins,
  ];

  keepRedPoints(UiId.MARTIAL_ARTS_OVERVIEW, whatCardsGrowBy, {
    [Red.MARTIAL_ARTS_CULTIVATE_UPSTAR]: () => oneKey.newOneKeyUpEnterStarRed(),
    [Red.MARTIAL_ARTS_OVERVIEW]: () => oneKey.newOneKeyUpEnterStarRed() || hasCardToRaise(),
  });

  // The tabs of the selected card. Only its skins call for a card that is not deployed.
  const selected = () => MartialArtsSelectMgr.ins.selectMartialArtsVo();
  const ifDeployed = (test: (card: MartialArtsVoData) => boolean) => () => {
    const card = selected();
    return !!card?.isWear() && test(card);
  };
  keepRedPoints(UiId.MARTIAL_ARTS_ENTER, [...whatCardsGrowBy, MartialArtsSelectMgr.ins], {
    [Red.MARTIAL_ARTS_UPGRAD]: ifDeployed((card) => card.upgradVo.upgradRed() || card.zhaoshiRed()),
    [Red.MARTIAL_ARTS_UPSTAR]: ifDeployed((card) => card.starVo.starRed()),
    [Red.MARTIAL_ARTS_EQUIP]: ifDeployed((card) => MartialArtsEquipMgr.ins.equipRedPoint(card.onlyId)),
    [Red.MARTIAL_ARTS_GEMSTONE]: ifDeployed((card) => GemstoneModule.ins.marGemstoneRed(card)),
    [Red.MARTIAL_ARTS_CULTIVATE]: ifDeployed((card) => card.cultivationVo.materialRed()),
    [Red.MARTIAL_ARTS_CAMP]: ifDeployed((card) => card.campVo.redPoint()),
    [Red.MARTIAL_ARTS_SKIN]: () => MartialArtsSkinMgr.ins.hasRedPoint(selected()?.baseId ?? 0),
  });

  // Some slots open by a task.
  keepRedPoints(UiId.MARTIAL_ARTS_ENTER, [model, deploy, TaskModule.ins], {
    [Red.MARTIAL_ARTS_MAIN_DEPLOY]: () => deploy.mainDeployRed(),
    [Red.MARTIAL_ARTS_ASSIST_DEPLOY]: () => deploy.assistDeployRed(),
  });
  keepRedPoints(UiId.MARTIAL_ARTS_HANDBOOK, [model], {
    [Red.MARTIAL_ARTS_HANDBOOK]: () => handbook.handbookTotalRed() || handbook.handbookOneKeyIsShow(),
  });
  keepRedPoints(UiId.MARTIAL_ARTS_ZHAOSHI_HANDBOOK, [moves], {
    [Red.MARTIAL_ARTS_ZHAOSHI_HANDBOOK]: () =>
      moves.zhaoshiBaseIds().some((baseId) => moves.zhaoshiVo(baseId)?.redPoint()),
  });
  keepRedPoints(UiId.FIRST_RANK, [model], { [Red.ULTIMATE_LEARNING_RANK]: hasRankReward });
}

export function hasCardToRaise(): boolean {
  return MartialArtsModule.ins.deployedCards().some((card) => card.redPoint());
}

function hasRankReward(): boolean {
  const { achModel } = MartialArtsModule.ins;
  return MartialArtsAchievementConfigLO.getAll().some(
    ({ id, baseId }) =>
      MartialArtsConfig.get(baseId)?.isInRank === 1 && achModel?.getDrawState(baseId, id) === DrawState.CLAIMABLE,
  );
}
