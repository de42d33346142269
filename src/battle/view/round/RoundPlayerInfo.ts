import type { BattleFighterVo, ImmortalInfo } from '../../sim/data/BattleInitInfo';
import type { RoundActor } from './RoundActor';
import type { RoundUnitManager } from './RoundUnitManager';

/** The unit's target and its relations to other units. Stored by id, as actors are reused. */
export class RoundPlayerInfo {
  /** The fighter to whom the unit belongs. */
  info: BattleFighterVo | null = null;
  private targetId: string | null = null;
  private belongId: string | null = null;
  private petId: string | null = null;
  private readonly partnerIds = new Set<string>();
  private readonly immortals = new Map<string, ImmortalInfo>();

  constructor(private readonly units: RoundUnitManager) {}

  get playerId(): BattleFighterVo['playerId'] {
    return this.info?.playerId;
  }

  get target(): RoundActor | null {
    return this.units.getActorById(this.targetId);
  }

  /** The player of a companion, a pet or a hidden weapon. */
  get belongToActor(): RoundActor | null {
    return this.units.getActorById(this.belongId);
  }

  get pet(): RoundActor | null {
    return this.units.getActorById(this.petId);
  }

  setPlayer(fighter: BattleFighterVo): void {
    this.info = fighter;
  }

  setTarget(unitId: string | null): void {
    this.targetId = unitId;
  }

  setBelong(player: RoundActor): void {
    this.belongId = player.unitId;
  }

  setPet(pet: RoundActor): void {
    this.petId = pet.unitId;
  }

  addPartner(partner: RoundActor): void {
    this.partnerIds.add(partner.unitId);
  }

  getPartners(): RoundActor[] {
    return this.units.getActorsByIds([...this.partnerIds]);
  }

  addImmortal(immortal: ImmortalInfo): void {
    this.immortals.set(`${immortal.id}`, immortal);
  }

  getImmortal(id: string | number): ImmortalInfo | undefined {
    return this.immortals.get(`${id}`);
  }

  resetImmortalMap(): void {
    this.immortals.clear();
  }
}
