import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import type { BattleReport } from '../room/BattleReport';
import type { AditionData, BaseBattleResultConfig } from './BaseBattleResultConfig';
import { TestResultConfig } from './TestResultConfig';

/** The result handlers by kind of battle. Features register theirs in their contribution. */
@SingletonM
export class BattleResultRegistry extends Listener {
  declare static readonly ins: BattleResultRegistry;

  private readonly configs = new Map<string, BaseBattleResultConfig>();
  private readonly test = new TestResultConfig();

  register(battleType: string, config: BaseBattleResultConfig): void {
    const other = this.configs.get(battleType)?.constructor.name;
    if (other) throw new Error(`Battles of ${battleType} have two results: ${other} and ${config.constructor.name}`);
    this.configs.set(battleType, config);
  }

  getResult(report: BattleReport, aditionData?: AditionData): BaseBattleResultConfig {
    const config = this.configs.get(report.battleInitInfo.type) ?? this.test;
    config.init(report, aditionData);
    return config;
  }

  /** The handler for replays, which have no rewards and no next step. */
  getTestResult(report: BattleReport, aditionData?: AditionData): BaseBattleResultConfig {
    this.test.init(report, aditionData);
    return this.test;
  }
}
