import { component } from '#engine/scene/ClassRegistry';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { ImmortalBaseConfigLO } from '#tables/immortal/ImmortalBaseConfigLO';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { UIUtil } from '#ui/UIUtil';
import type { DartsInfo, ImmortalInfo } from '../../../sim/data/BattleInitInfo';
import type { BattleUnitData } from '../../actors/BattleUnitData';
import { HeadBox, type HeadLook } from './HeadBox';

/** A companion's head. */
@component('BattlePetHeadBox')
export class BattlePetHeadBox extends HeadBox<BattleUnitData> {
  protected override lookOf({ baseId }: BattleUnitData): HeadLook | undefined {
    const row = PetBaseConfigLO.get(baseId ?? 0);
    return row && { quality: row.quality, icon: row.roundImg };
  }
}

/** The picture of a hidden weapon. */
@component('BattleDartHeadBox')
export class BattleDartHeadBox extends HeadBox<DartsInfo> {
  protected override lookOf({ baseId }: DartsInfo): HeadLook | undefined {
    const row = DartsConfigLO.get(baseId);
    return row && { quality: row.quality, icon: UIUtil.getIconUrl(row.icon, 300, 300) };
  }
}

/** An immortal's head. */
@component('BattleImmortalHeadBox')
export class BattleImmortalHeadBox extends HeadBox<ImmortalInfo> {
  protected override lookOf({ immortalId }: ImmortalInfo): HeadLook | undefined {
    const row = ImmortalBaseConfigLO.get(immortalId ?? 0);
    return row && { quality: row.quality, icon: RoleSkinLO.get(row.model)?.circleIcon };
  }
}
