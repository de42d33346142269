import { DartsModule } from '#features/darts/DartsModule';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { SingletonM } from '#framework/decorators';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CalculateUtils } from '#model/attribute/CalculateUtils';
import { FightChangeScene } from '#ui/fight/FightChangeScene';
import { LineupMgr } from './LineupMgr';
import { cardIdsOf } from './lineupRules';

/**
 * The player's fight power as it would be with the cards and hidden weapons of the current lineup. All else counts as
 * it is deployed: companions, immortals, the resonance, and what cards and moves add beside their attributes.
 */
@SingletonM
export class LineupFightCollector {
  declare static readonly ins: LineupFightCollector;

  /** The fight power as of the last check. */
  fight = 0;

  get deployOnlyIds(): number[] {
    const lineup = LineupMgr.ins.getCurrentLineup();
    return lineup ? cardIdsOf(lineup) : [];
  }

  check(showsEffect = false): void {
    const manager = AttributeMgr.ins;
    const others = manager.exceptTypeAttrs([AttrSourceType.MARTIAL_ARTS, AttrSourceType.DARTS]).flat();
    const sums = manager.mergeFixedValue({}, [...others, ...this.cardAttrs(), ...this.weaponAttrs()]);
    const before = this.fight;
    this.fight = CalculateUtils.calculateAttrValue(sums) + manager.addFight();
    if (showsEffect && this.fight !== before) FightChangeScene.showEffectWin(this.fight, this.fight - before);
  }

  private cardAttrs(): AttrValue[] {
    const model = MartialArtsModule.ins;
    return model.isOpen() ? model.attrsWith(model.cardsOf(this.deployOnlyIds)) : [];
  }

  private weaponAttrs(): AttrValue[] {
    const model = DartsModule.ins;
    const codes = Object.values(LineupMgr.ins.getCurrentLineup()?.dartsIds ?? {});
    return model.CheckIsOpen() ? model.attrsWith(codes.flatMap((code) => model.GetDartsData(code) ?? [])) : [];
  }
}
