import { hostSources } from '#framework/core/hostSources';
import { oneOf } from '#framework/core/numbers';
import type { DarkSingleMapRow } from '#tables/darkSingle/DarkSingleMapConfigLO';
import { DarkSingleMonsterSelectLO } from '#tables/darkSingle/DarkSingleMonsterSelectLO';
import { DarkSingleShowOutLO } from '#tables/darkSingle/DarkSingleShowOutLO';
import { SHComponent } from '../core/SHComponent';
import { SHEventType } from '../core/SHEventType';
import { simLog } from '../core/simLog';
import type { BattleFighterVo } from '../data/BattleInitInfo';
import { BattleReportType } from '../data/BattleReportType';
import { BattleUnitType } from '../data/BattleUnitType';
import { SHBattleConfig } from '../data/SHBattleConfig';
import { placeMonster } from '../scene/waves';
import { SHFighter } from '../unit/SHFighter';
import type { SHUnit } from '../unit/SHUnit';
import { getMosterDatas, type MonsterStrength } from './getMosterDatas';
import type { SHDarkSingleBattleScene } from './SHDarkSingleBattleScene';

/** What the waves of one attempt depend on. */
export interface WavePlan extends MonsterStrength {
  getMapLO(): DarkSingleMapRow | undefined;
  /** Called after each wave has come. */
  updateMonsterCallBack(): void;
}

/** The blow that fells a monster still needs its unit for a moment, which must not serve the next wave at once. */
const NEXT_WAVE_MS = 1;

/** Sends the waves of the present map, and at last the boss. Their chance is the host's: nobody repeats it. */
export class DarkSingleMonsterFactoryComp extends SHComponent<SHDarkSingleBattleScene> {
  private plan: WavePlan | null = null;
  /** The last wave that was called on this map. */
  private index = -1;
  private bossIds: string[] | null = null;

  init(plan: WavePlan): void {
    this.plan = plan;
    this.index = -1;
    this.bossIds = null;
    this.owner.on(SHEventType.REMOVE_UNIT, this, this.updateMonster);
  }

  get bossDie(): boolean {
    return !!this.bossIds?.every((id) => this.owner.unitMgr.getUnitById(id)?.isDie() ?? true);
  }

  getIndex(): number {
    return this.index;
  }

  /** A map begins. */
  resetIndex(): void {
    this.index = 0;
    this.timer.clearAll(this);
    const group = this.plan?.getMapLO()?.monsterGroup;
    if (group === undefined) {
      simLog.warn('没有找到地图配置');
      return;
    }
    const waves = wavesOf(group);
    if (waves.length === 0) simLog.warn('没有找到怪物', group);
    this.createMonsterByIndex(1, group);
    for (const { point, delaySeconds } of waves) {
      if (point === 1 || delaySeconds <= 0) continue;
      this.timer.once(delaySeconds * 1000, this, this.createMonsterByIndex, [point, group], false);
    }
  }

  /** A wave that comes by its delay passes over those before it. */
  createMonsterByIndex(point: number, group: number): void {
    const { plan, owner } = this;
    if (this.bossIds || this.index >= point || plan?.getMapLO()?.monsterGroup !== group) return;
    this.index = point;
    const waves = wavesOf(group);
    const wave = waves.find((each) => each.point === point);
    const ids = wave?.ramdomList ?? [];
    const showOut = DarkSingleShowOutLO.get(oneOf(ids) ?? 0);
    const builds = showOut ? getMosterDatas(showOut, plan) : [];
    const x = this.farFromHero(wave?.left ? -1 : 1);
    this.announce(builds.map((build, index) => placeMonster(owner, build, x, index === 0)));
    // Nobody will fall and so bring on the wave after an empty one.
    if (builds.length === 0 && point < waves.length) this.updateMonster();
    plan.updateMonsterCallBack();
  }

  /** The boss comes without its followers, and no wave after it. The battle lasts `seconds` from now. */
  updateDefendVo(boss: BattleFighterVo, seconds: number): void {
    const { owner } = this;
    const x = this.farFromHero(1);
    const y = owner.mainRole?.y ?? SHBattleConfig.Y;
    const fighter = new SHFighter();
    const units = (boss.units ?? []).flatMap((vo, index) => {
      if (vo.unitModelInfo.unitType !== BattleUnitType.PLAYER) return [];
      const unitModelInfo = { ...vo.unitModelInfo, unitType: BattleUnitType.BOSS };
      const unit = owner.unitMgr.convertUnit({ ...vo, unitModelInfo }, false, vo.id || `D:+${index}`, fighter);
      unit.data.initPoint.setTo(x, y);
      unit.pos(x, y);
      return unit;
    });
    this.bossIds = units.map(({ id }) => id);
    this.announce(units);
    owner.battleMode.costMp = true;
    owner.refreshTimeOut(seconds);
  }

  private updateMonster(): void {
    this.timer.once(NEXT_WAVE_MS, this, this.createMonster);
  }

  /** The next wave, once the field is empty. */
  private createMonster(): void {
    if (this.owner.checkEnd() || this.owner.unitMgr.defenceUnits.length > 0) return;
    const map = this.plan?.getMapLO();
    if (map) this.createMonsterByIndex(this.index + 1, map.monsterGroup);
  }

  private farFromHero(side: number): number {
    const [least, most] = SHBattleConfig.WAVE_MONSTER_X_SPACING;
    return (this.owner.mainRole?.x ?? 0) + side * (least + Math.floor(hostSources.random() * (most - least)));
  }

  private announce(units: readonly SHUnit[]): void {
    if (units.length === 0) return;
    this.owner.addReport({
      type: BattleReportType.GENERATE_MONSTER,
      units: units.map((unit) => unit.getReport()),
      owner: null,
      time: this.owner.execTime,
    });
  }
}

export function wavesOf(group: number) {
  return DarkSingleMonsterSelectLO.getMulti(['group'], [group]);
}
