import type { BattleMAInfoVo, BattleUnitVo } from '../../../sim/data/BattleInitInfo';
import type { BattleMAUploadVo, BattleUnitUploadVo, FighterUploadVo } from '../../../sim/data/BattleRecords';
import { BattleUnitType } from '../../../sim/data/BattleUnitType';
import { fightersOf } from '../../../sim/rooms/SHNvNBattleScene';
import { type BattleReport, endOf } from '../../room/BattleReport';
import { isOwnFighter } from '../../room/isOwnFighter';
import { lineupArts } from './lineupArts';

export const DEEDS = ['damage', 'recover', 'breakSkillTimes', 'dodgeBodyTimes'] as const;

/** What a martial art, a companion or all of them have done in a battle. */
export type Deeds = Record<(typeof DEEDS)[number], number>;

/** The figures of one side of a battle. */
export class BattleDamageStatData {
  /** All martial arts together. */
  readonly maInfo: Deeds;
  /** All companions together. */
  readonly petInfo: Deeds;

  private constructor(
    private readonly units: readonly BattleUnitVo[],
    private readonly recorder: Partial<FighterUploadVo>,
  ) {
    this.maInfo = sum((recorder.maUploadVos ?? []).filter(({ maId }) => Number(maId) !== 0).map(deedsOfArt));
    this.petInfo = sum(this.petVos().map((unit) => this.uploadVo(BattleUnitType.PARTNER, unit.id)));
  }

  /** `isSelf`: the attackers. Of several fighters a side it is the player's own, or else the first. */
  static creatVo(report: BattleReport, isSelf: boolean): BattleDamageStatData {
    const { attackerList, attackerVo, defenderList, defendVo } = report.battleInitInfo;
    const fighters = isSelf ? fightersOf(attackerList, attackerVo) : fightersOf(defenderList, defendVo);
    const place = Math.max(0, fighters.findIndex(isOwnFighter));
    const { attackerUploadVos, defenderUploadVos } = endOf(report.allReports ?? [])?.uploadVo ?? {};
    const ofMany = (isSelf ? attackerUploadVos : defenderUploadVos)?.[place];
    const recorder = ofMany ?? (isSelf ? report.attackRecorder : report.defendRecorder);
    return new BattleDamageStatData(fighters[place]?.units ?? [], recorder ?? {});
  }

  martialArtsMain(): BattleMAInfoVo[] {
    return this.arts.main;
  }

  martialArtsassist(): BattleMAInfoVo[] {
    return this.arts.assist;
  }

  martialArtsRecord(maId: string | number): Deeds | undefined {
    const record = this.recorder.maUploadVos?.find((each) => `${each.maId}` === `${maId}`);
    return record && deedsOfArt(record);
  }

  petVos(): BattleUnitVo[] {
    return this.units.filter(({ unitModelInfo }) => unitModelInfo.unitType === BattleUnitType.PARTNER);
  }

  uploadVo(unitType: BattleUnitType, id: string): BattleUnitUploadVo | undefined {
    return this.recorder.unitUploadVos?.find((each) => each.unitType === unitType && each.id === id);
  }

  private get arts() {
    const hero = this.units.find(({ unitModelInfo }) => unitModelInfo.unitType === BattleUnitType.PLAYER);
    return lineupArts(hero?.battleMAInfoVos);
  }
}

function deedsOfArt({ damage, recover, breakSkillTimes, dodgeTimes }: BattleMAUploadVo): Deeds {
  return { damage, recover, breakSkillTimes, dodgeBodyTimes: dodgeTimes };
}

/** The server leaves out what is 0. */
function sum(all: readonly (Partial<Deeds> | undefined)[]): Deeds {
  const total = { damage: 0, recover: 0, breakSkillTimes: 0, dodgeBodyTimes: 0 };
  for (const each of all) for (const deed of DEEDS) total[deed] += each?.[deed] ?? 0;
  return total;
}
