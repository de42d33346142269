import { copyLineup, type LineupRecord, type SentLineup } from './records';

/** One lineup as the server has it. */
export class LineupInfoVoData {
  private constructor(public info: LineupRecord) {}

  static create(record: SentLineup): LineupInfoVoData {
    return new LineupInfoVoData(copyLineup(record));
  }

  update(record: SentLineup): void {
    this.info = copyLineup(record);
  }

  /** True without any fighter, even if a role is chosen. */
  isEmpty(): boolean {
    const { role, battlePetId, ...places } = this.info;
    return !Number(battlePetId) && Object.values(places).every((each) => Object.keys(each).length === 0);
  }
}
