import type { BattleFighterVo, BattleMAInfoVo, BattleUnitVo } from '../../../sim/data/BattleInitInfo';
import type { BattleMAUploadVo, BattleUnitUploadVo } from '../../../sim/data/BattleRecords';
import { BattleUnitType } from '../../../sim/data/BattleUnitType';
import { fightersOf } from '../../../sim/rooms/SHNvNBattleScene';
import { type BattleReport, endOf } from '../../room/BattleReport';
import { isOwnFighter } from '../../room/isOwnFighter';
import { lineupArts } from './lineupArts';

export const DEEDS = ['damage', 'recover', 'breakSkillTimes', 'dodgeBodyTimes'] as const;

/** The results of a martial art, a companion or all of them in a battle. */
export type Deeds = Record<(typeof DEEDS)[number], number>;

/** The statistics of one side of a battle. For the player's side they only contain his own fighters. */
export class BattleDamageStatData {
  /** Total of all martial arts. */
  readonly maInfo: Deeds;
  /** Total of all companions. */
  readonly petInfo: Deeds;

  private constructor(
    private readonly fighters: readonly BattleFighterVo[],
    private readonly unitDeeds: readonly BattleUnitUploadVo[],
    private readonly artDeeds: readonly BattleMAUploadVo[],
  ) {
    this.maInfo = sum(artDeeds.filter(({ maId }) => Number(maId) !== 0).map(deedsOfArt));
    this.petInfo = sum(this.petVos().map((unit) => this.uploadVo(BattleUnitType.PARTNER, unit.id)));
  }

  /** `isSelf`: true for the attackers. */
  static creatVo(report: BattleReport, isSelf: boolean): BattleDamageStatData {
    const { attackerList, attackerVo, defenderList, defendVo } = report.battleInitInfo;
    const all = isSelf ? fightersOf(attackerList, attackerVo) : fightersOf(defenderList, defendVo);
    const own = all.filter(isOwnFighter);
    const shown = own.length > 0 ? own : all;
    const { attackerUploadVos, defenderUploadVos } = endOf(report.allReports ?? [])?.uploadVo ?? {};
    const ofMany = (isSelf ? attackerUploadVos : defenderUploadVos) ?? [];
    const ofOne = isSelf ? report.attackRecorder : report.defendRecorder;
    const deeds = ofMany.length > 0 ? shown.map((fighter) => ofMany[all.indexOf(fighter)]) : [ofOne];
    return new BattleDamageStatData(
      shown,
      deeds.flatMap((each) => each?.unitUploadVos ?? []),
      deeds.flatMap((each) => each?.maUploadVos ?? []),
    );
  }

  martialArtsMain(): BattleMAInfoVo[] {
    return this.arts.main;
  }

  martialArtsassist(): BattleMAInfoVo[] {
    return this.arts.assist;
  }

  /** Several lineups can share an assisting martial art. */
  martialArtsRecord(maId: string | number): Deeds {
    return sum(this.artDeeds.filter((each) => `${each.maId}` === `${maId}`).map(deedsOfArt));
  }

  petVos(): BattleUnitVo[] {
    return this.fighters.flatMap(companionsOf);
  }

  /** True for the leading companion. The others assist. */
  isLeader(companion: BattleUnitVo): boolean {
    return this.fighters.some((fighter) => companionsOf(fighter)[0] === companion);
  }

  uploadVo(unitType: BattleUnitType, id: string): BattleUnitUploadVo | undefined {
    return this.unitDeeds.find((each) => each.unitType === unitType && each.id === id);
  }

  private get arts() {
    const heroes = this.fighters.map(({ units = [] }) => units.find(isHero));
    const arts = heroes.flatMap((hero) => hero?.battleMAInfoVos ?? []);
    return lineupArts([...new Map(arts.map((art) => [`${art.baseId}`, art])).values()]);
  }
}

const isHero = ({ unitModelInfo }: BattleUnitVo) => unitModelInfo.unitType === BattleUnitType.PLAYER;

function companionsOf({ units = [] }: BattleFighterVo): BattleUnitVo[] {
  return units.filter(({ unitModelInfo }) => unitModelInfo.unitType === BattleUnitType.PARTNER);
}

function deedsOfArt({ damage, recover, breakSkillTimes, dodgeTimes }: BattleMAUploadVo): Deeds {
  return { damage, recover, breakSkillTimes, dodgeBodyTimes: dodgeTimes };
}

/** Missing values count as 0, as the server leaves them out. */
function sum(all: readonly (Partial<Deeds> | undefined)[]): Deeds {
  const total = { damage: 0, recover: 0, breakSkillTimes: 0, dodgeBodyTimes: 0 };
  for (const each of all) for (const deed of DEEDS) total[deed] += each?.[deed] ?? 0;
  return total;
}
