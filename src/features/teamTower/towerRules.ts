import { Thresholds } from '#model/claim/Thresholds';
import type { TableRow } from '#tables/core/TableRow';
import { TeamTowerConfigLO } from '#tables/teamTower/TeamTowerConfigLO';
import { TeamTowerTaskConfigLO } from '#tables/teamTower/TeamTowerTaskConfigLO';
import type { ClimberRecord, TowerRecord } from './records';

export type TowerLevel = TableRow<typeof TeamTowerConfigLO>;

export function levelsOf(difficulty: number): readonly TowerLevel[] {
  return TeamTowerConfigLO.getMulti(['difficulty'], [difficulty]);
}

export function levelAt(difficulty: number, level: number): TowerLevel | undefined {
  return TeamTowerConfigLO.getMultiOne(['difficulty', 'level'], [difficulty, level]);
}

/** What comes after the levels that are passed; the last level when all are. */
export function levelAfter(difficulty: number, passed: number): TowerLevel | undefined {
  return levelAt(difficulty, passed + 1) ?? levelAt(difficulty, passed) ?? TeamTowerConfigLO.getAll()[0];
}

/** The rewards for the levels that the player has passed. */
export function achievementsOf({ passDungeons, passDraws }: ClimberRecord, difficulty: number) {
  return new Thresholds<TowerLevel>({
    rows: () => levelsOf(difficulty),
    needOf: ({ level }) => level,
    value: () => passDungeons[difficulty],
    drawn: () => passDraws[difficulty],
  });
}

/** The rewards for the levels that any team of the server has passed. */
export function serverRewardsOf(
  { playerInfo, servicePassDungeons }: Pick<TowerRecord, 'playerInfo' | 'servicePassDungeons'>,
  difficulty: number,
) {
  return new Thresholds<TowerLevel>({
    rows: () => levelsOf(difficulty).filter(({ serviceRewards }) => serviceRewards?.list.length),
    needOf: ({ level }) => level,
    value: () => servicePassDungeons[difficulty],
    drawn: () => playerInfo.serviceDraws[difficulty],
  });
}

/** Victories as the captain, or in the teams of others. */
export function tasksOf(record: ClimberRecord, isCaptain: boolean) {
  return new Thresholds({
    rows: () => TeamTowerTaskConfigLO.getAll().filter(({ isCaptainId }) => isCaptainId === isCaptain),
    needOf: ({ times }) => times,
    value: () => victoriesOf(record, isCaptain),
    drawn: () => record.taskDraws,
  });
}

function victoriesOf({ battleTimes, helpTimes }: ClimberRecord, isCaptain: boolean): number {
  return isCaptain ? battleTimes : helpTimes;
}

/** Records a victory. Its level becomes the passed one, even if the player was further already, or not as far yet. */
export function countVictory(record: ClimberRecord, { difficulty, level }: TowerLevel, isCaptain: boolean): void {
  if (isCaptain) record.battleTimes++;
  else record.helpTimes++;
  record.passDungeons[difficulty] = level;
}

const ofNewSeason = () => ({ passDungeons: {}, serviceDraws: {}, battleTimes: 0, helpTimes: 0, taskDraws: [] });

/** Achievements stay drawn. */
export function beginSeason(record: ClimberRecord): void {
  Object.assign(record, ofNewSeason());
}

/** Completes the server's record, which leaves out what is empty, and everything for a player who can't climb yet. */
export function complete({ vo, playerInfo, servicePassDungeons }: Partial<TowerRecord> = {}): TowerRecord {
  return {
    vo: vo ?? { difficult: 0, endTime: 0 },
    playerInfo: Object.assign(ofNewSeason(), { passDraws: {} }, playerInfo),
    servicePassDungeons: servicePassDungeons ?? {},
  };
}
