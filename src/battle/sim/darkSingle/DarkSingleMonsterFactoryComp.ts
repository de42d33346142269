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

/** The data that decide the waves of one attempt. */
export interface WavePlan extends MonsterStrength {
  getMapLO(): DarkSingleMapRow | undefined;
  /** Called after each new wave. */
  updateMonsterCallBack(): void;
}

/** A monster's unit is still needed for a moment after its death, so the next wave must not reuse it at once. */
const NEXT_WAVE_MS = 1;

/** Sends the waves of the present map, and then the boss. Uses the host's random numbers, as nobody repeats it. */
export class DarkSingleMonsterFactoryComp extends SHComponent<SHDarkSingleBattleScene> {
  private plan: WavePlan | null = null;
  /** Number of the latest wave that was sent on this map. */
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

  /** Called when a map begins. */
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

  /** A wave that comes after its delay skips those before it. */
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
    // An empty wave has nobody whose death would bring the next one.
    if (builds.length === 0 && point < waves.length) this.updateMonster();
    plan.updateMonsterCallBack();
  }

  /** Sends the boss without its followers, after which no wave comes. The battle lasts `seconds` from now. */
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

  /** Sends the next wave if no enemy is left. */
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
