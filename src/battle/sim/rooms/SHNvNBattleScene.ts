import { BattleConst } from '../data/BattleConst';
import type { BattleFighterVo, BattleInitInfo } from '../data/BattleInitInfo';
import type { BattleUploadVo } from '../data/BattleRecords';
import { BattleUnitType } from '../data/BattleUnitType';
import { SHBattleConfig } from '../data/SHBattleConfig';
import { SHBattleMoleType } from '../data/SHBattleMode';
import { SHBattleScene } from '../scene/SHBattleScene';
import type { SHUnit } from '../unit/SHUnit';

const ROW_GAP = 150;

/** The fighters of one side: those of its list, or its only one. */
export function fightersOf(
  list: BattleFighterVo[] | undefined,
  single: BattleFighterVo | undefined,
): BattleFighterVo[] {
  if (list?.length) return list;
  return single ? [single] : [];
}

/** Several fighters a side stand in rows, and each begins against the one opposite. */
export class SHNvNBattleScene extends SHBattleScene {
  /** The units of each fighter, by row. */
  private attackers: SHUnit[][] = [];
  private defenders: SHUnit[][] = [];

  protected override buildSides(info: BattleInitInfo): void {
    this.attackers = this.buildSide(fightersOf(info.attackerList, info.attackerVo), true);
    this.defenders = this.buildSide(fightersOf(info.defenderList, info.defendVo), false);
    const attackers = this.attackers.flat().filter(isPlayer);
    const defenders = this.defenders.flat().filter(isPlayer);
    // A single fighter begins with the middle one of his enemies.
    const firstTarget = attackers.length === 1 ? 1 : 0;
    for (const [i, unit] of attackers.entries()) unit.ai?.setTarget(defenders[firstTarget + i] ?? defenders[0] ?? null);
    for (const [i, unit] of defenders.entries()) unit.ai?.setTarget(attackers[i] ?? attackers[0] ?? null);
    this.setMode(SHBattleMoleType._NVN, false);
  }

  protected override uploadSides(): Partial<BattleUploadVo> {
    return {
      attackerUploadVos: this.attackers.map((units) => this.buildBattleUnitUploadVo(units)),
      defenderUploadVos: this.defenders.map((units) => this.buildBattleUnitUploadVo(units)),
    };
  }

  private buildSide(fighters: readonly BattleFighterVo[], isAttack: boolean): SHUnit[][] {
    const built = fighters.map((fighter) => this.builderFighter(fighter, isAttack));
    const players = built.flat().filter(isPlayer);
    const vos = fighters.flatMap((fighter) => fighter.units ?? []);
    const x = ((isAttack ? -1 : 1) * BattleConst.midDis) / 2;
    const topY = SHBattleConfig.Y + (ROW_GAP * (players.length - 1)) / 2;
    for (const [row, unit] of players.entries()) {
      unit.pos(x, topY - ROW_GAP * row);
      const vo = vos.find(({ id }) => id === unit.id);
      if (vo) vo.point = { x: unit.x, y: unit.y };
    }
    return built;
  }
}

function isPlayer(unit: SHUnit): boolean {
  return unit.data.type === BattleUnitType.PLAYER;
}
