import { DharmaWaveMonsterComp } from '#battle/sim/bodhidharma/DharmaWaveMonsterComp';
import { BattleType } from '#battle/sim/data/BattleType';
import { SH1vN1v1BattleScene } from '#battle/sim/rooms/SH1vN1v1BattleScene';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { Battle1vN1v1BattleScene } from './battle/Battle1vN1v1BattleScene';
import { dharmaConditions } from './conditions';
import { DharmaResultConfig } from './DharmaResultConfig';
import { BodhidharmaTrialRewardGuide, DharmaBattleGuide } from './guides';
import { BodbidharmaTrailLineupScene } from './lent/view/BodbidharmaTrailLineupScene';
import { BodbidharmaTrailMarDetailScene } from './lent/view/BodbidharmaTrailMarDetailScene';
import { BodbidHarmaTralAchWin } from './view/BodbidHarmaTralAchWin';
import { BodhidharmaTrialMallView } from './view/BodhidharmaTrialMallView';
import { BodhidharmaTrialReadyScene } from './view/BodhidharmaTrialReadyScene';

export function register(): void {
  const { name } = BattleType.DHARMA;
  ConditionMgr.register(dharmaConditions);
  SH1vN1v1BattleScene.spawners.set(name, DharmaWaveMonsterComp);
  BattleRoomMgr.ins.registerRoom(name, Battle1vN1v1BattleScene);
  BattleResultRegistry.ins.register(name, new DharmaResultConfig(BodhidharmaTrialReadyScene));
}

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.BODBIDHARMA_TRAIL, BodhidharmaTrialReadyScene);
    registry.regOpenView(UiId.BODBIDHARMA_TRAIL_ACH, BodbidHarmaTralAchWin);
    registry.regOpenView(UiId.BODBIDHARMA_TRAIL_LINEUP, BodbidharmaTrailLineupScene);
    registry.regOpenView(UiId.BODBIDHARMA_TRAIL_BASE, BodbidharmaTrailMarDetailScene);
    registry.regOpenView(UiId.BODBIDHARMA_TRAIL_MALL, BodhidharmaTrialMallView);
  },
  guides(registry) {
    registry.reg({ BodhidharmaTrialRewardGuide });
    registry.regMainOnly({ DharmaBattleGuide });
  },
  ranks: (registry) => registry.reg(new BaseRankData(RankType.DHARMA)),
};
