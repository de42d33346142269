import { hostSources } from '#framework/core/hostSources';
import { oneOf } from '#framework/core/numbers';
import { DharmaMonsterConfigLO } from '#tables/bodhidharmaTrial/DharmaMonsterConfigLO';
import { DharmaMonsterLevelConfigLO } from '#tables/bodhidharmaTrial/DharmaMonsterLevelConfigLO';
import { DharmaMonsterSelectLO } from '#tables/bodhidharmaTrial/DharmaMonsterSelectLO';
import { DharmaMonsterShowOutLO } from '#tables/bodhidharmaTrial/DharmaMonsterShowOutLO';
import { SHComponent } from '../core/SHComponent';
import { SHEventType } from '../core/SHEventType';
import { simLog } from '../core/simLog';
import { onSimReset } from '../core/simReset';
import { BattleReportType } from '../data/BattleReportType';
import { BattleUnitType } from '../data/BattleUnitType';
import { SHBattleConfig } from '../data/SHBattleConfig';
import type { WaveSpawner } from '../rooms/SH1vN1v1BattleScene';
import { monstersOf } from '../scene/monstersOf';
import type { SHBattleScene } from '../scene/SHBattleScene';
import { placeMonster } from '../scene/waves';
import type { SHUnitInitData } from '../unit/SHUnitInitData';

const NEXT_GROUP_MS = 666;

/** The present wave of the trial. */
export interface FoughtWave {
  id: number;
  /** Row of `DharmaMonsterLevelConfigLO`. */
  attrId: number;
}

/** Sends the groups of one wave against the hero. Uses the host's random numbers, as nobody repeats this battle. */
export class DharmaWaveMonsterComp extends SHComponent<SHBattleScene> implements WaveSpawner {
  static getWaveLo: (() => FoughtWave | undefined) | null = null;
  /** Called when a group is beaten, before the next one comes. */
  static onNextGroup: (() => void) | null = null;
  static {
    onSimReset(() => {
      DharmaWaveMonsterComp.getWaveLo = DharmaWaveMonsterComp.onNextGroup = null;
    });
  }

  /** Index of the present group in this wave. */
  private index = -1;
  private isStopped = true;
  private onWavesOver: (() => void) | null = null;

  init(onWavesOver: (() => void) | null): void {
    this.onWavesOver = onWavesOver;
    this.isStopped = false;
    this.index = -1;
    this.timer.clearAll(this);
    this.owner.on(SHEventType.ON_UNIT_EMPTYHP, this, this.lookLater);
  }

  /** Creates the next group, or ends the wave. */
  createMonster(): void {
    if (this.isStopped) return;
    const wave = DharmaWaveMonsterComp.getWaveLo?.();
    const row = wave && DharmaMonsterSelectLO.getMulti(['keyId'], [wave.id])[this.index + 1];
    if (!row) {
      this.stop();
      this.onWavesOver?.();
      return;
    }
    const isFirst = ++this.index === 0;
    const [least, most] = SHBattleConfig.WAVE_MONSTER_X_SPACING;
    const ahead = isFirst ? least : least + Math.floor(hostSources.random() * (most - least));
    const x = (this.owner.mainRole?.x ?? 0) + ahead;
    const units = drawGroup(row.ramdomList ?? [], wave.attrId).map((build, index) =>
      placeMonster(this.owner, build, x, index === 0),
    );
    this.owner.addReport({
      type: BattleReportType.GENERATE_MONSTER,
      units: units.map((unit) => unit.getReport()),
      owner: null,
      time: this.owner.execTime,
    });
    // An empty group has nobody whose death would bring the next one.
    if (units.length === 0) this.lookLater();
  }

  stop(): void {
    this.isStopped = true;
    this.timer.clearAll(this);
    this.owner.off(SHEventType.ON_UNIT_EMPTYHP, this, this.lookLater);
  }

  private lookLater(): void {
    this.timer.once(NEXT_GROUP_MS, this, this.look, null, false);
  }

  private look(): void {
    if (!this.enable || this.isStopped) return;
    const monsters = this.owner.unitMgr.defenceUnits.filter(
      ({ data }) => data.type === BattleUnitType.MONSTER || data.type === BattleUnitType.MONSTER_BOSS,
    );
    if (!monsters.every((unit) => unit.isDie()) && !monsters.every((unit) => unit.attrs.hp <= 0)) return;
    DharmaWaveMonsterComp.onNextGroup?.();
    this.createMonster();
  }
}

function drawGroup(ids: readonly number[], attrId: number): SHUnitInitData[] {
  const group = DharmaMonsterShowOutLO.get(oneOf(ids) ?? 0);
  const fixed = DharmaMonsterLevelConfigLO.get(attrId)?.fixed;
  if (!fixed) simLog.error('【铜人阵】怪物配置表找不到ID：', attrId);
  return group && fixed ? monstersOf(group, { name: '【铜人阵】', fixed, monsters: DharmaMonsterConfigLO }) : [];
}
