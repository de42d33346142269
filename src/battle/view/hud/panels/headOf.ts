import { IconConfig } from '#model/player/IconConfig';
import { PaperDollInfo } from '#model/player/PaperDollInfo';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { ZhiWawaSkinConfigLO } from '#tables/player/ZhiWawaSkinConfigLO';
import type { BattleFighterVo } from '../../../sim/data/BattleInitInfo';
import type { BattleUnitData } from '../../actors/BattleUnitData';
import { skinOf } from '../../round/fillUnitData';
import type { RoundActor } from '../../round/RoundActor';

/** The picture of a fighter's head: the one chosen by the player, or else that of the figure. */
export function headOf({ attached, data }: RoundActor): string {
  return chosenHead(attached.info) || dollHead(data.zhiWawa) || RoleSkinLO.get(data.modelId ?? 0)?.squareIcon || '';
}

/** The same for a fighter who has left the stage. */
export function headOfRecord(fighter: BattleFighterVo): string {
  const model = fighter.units?.[0]?.unitModelInfo;
  return (
    chosenHead(fighter) || (model && (dollHead(PaperDollInfo.getInfo(model.model)) || skinOf(model)?.squareIcon)) || ''
  );
}

function chosenHead(fighter: BattleFighterVo | null | undefined): string | undefined {
  return IconConfig.get(fighter?.modelInfo?.icon ?? 0)?.URL;
}

function dollHead(doll: BattleUnitData['zhiWawa'] | undefined): string | undefined {
  return doll ? ZhiWawaSkinConfigLO.get(doll.touName)?.icon : undefined;
}
