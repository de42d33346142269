import { Byte } from '#framework/core/Byte';
import { SocketConnection } from '#net/SocketConnection';
import type { BattleFighterVo, BattleInitInfo } from '../../sim/data/BattleInitInfo';
import type { BattleRecord, BattleRecordVo, EndRecord } from '../../sim/data/BattleRecords';
import { BattleReportType } from '../../sim/data/BattleReportType';

type Bytes = ArrayBuffer | ArrayBufferView;

/** Fields that servers can leave out of a record if they are 0. */
const ZEROS = ['time', 'pointX', 'pointY', 'costTime', 'moveTime', 'lastTime', 'cd', 'mp', 'anger'] as const;

/** A whole battle: its start data and, once it is decided, its records. */
export interface BattleReport extends BattleRecordVo {
  battleInitInfo: BattleInitInfo;
}

/** A report from the server. Its records may be packed, or missing if the client has to compute them. */
export interface PackedReport extends Partial<Omit<BattleReport, 'allReports'>> {
  battleInitInfo: BattleInitInfo;
  allReports?: BattleRecord[] | Bytes | null;
}

/** The data with which a battle is entered. */
export type BattleInfo = BattleInitInfo | PackedReport;

/** The state of a shared battle when a player joins it. */
export interface SharedBattleInfo {
  sceneId: number;
  seed: number;
  battleType: string;
  fighterVos: BattleFighterVo[];
}

/** The feature's own part of the server's result, such as rewards and the next level. */
// biome-ignore lint/suspicious/noExplicitAny: every feature has its own record
export type ModuleObj = any;

/**
 * Called once, when the room closes. A replay that can't be played calls it without arguments. `isUnjudged`: the server
 * has refused the client's result, or the line broke before its verdict. One that is only late will agree: the win
 * counts, and `moduleObj` is the `ownVerdict` of the result, for most kinds empty. `isCounted`: since the verdict a new
 * day or new login data have come, so what the model keeps of the day is right already.
 */
export type BattleComplete = (
  isWin?: boolean,
  moduleObj?: ModuleObj,
  isUnjudged?: boolean,
  isCounted?: boolean,
) => void;

/** The server's answer to an uploaded result. */
export interface BattleEndVo {
  result: string;
  battleType: string;
  moduleObj: ModuleObj;
}

export function isReport(info: BattleInfo): info is PackedReport {
  return 'battleInitInfo' in info && !!info.battleInitInfo;
}

/** Undefined for damaged data. */
export function battleTypeOf(info: BattleInfo | null | undefined): string | undefined {
  return info ? (isReport(info) ? info.battleInitInfo : info).type : undefined;
}

/** Throws if the bytes can't be decoded. */
export function decodeBytes(bytes: Bytes): unknown {
  const view = ArrayBuffer.isView(bytes) ? new Uint8Array(bytes.buffer, bytes.byteOffset, bytes.byteLength) : bytes;
  return SocketConnection.transfer.decode(new Byte(view));
}

/** Unpacks the records of the same object and restores missing fields. Throws if they are damaged. */
export function unpackReport(report: PackedReport): BattleReport {
  const { allReports = null } = report;
  const records = allReports && recordsIn(allReports);
  return Object.assign(report, {
    battleReportAddress: report.battleReportAddress ?? null,
    battleResult: report.battleResult ?? null,
    allReports: records,
    attackRecorder: report.attackRecorder ?? null,
    defendRecorder: report.defendRecorder ?? null,
    costTime: report.costTime ?? 0,
  });
}

export function endOf(records: readonly BattleRecord[]): EndRecord | undefined {
  return records.find((record) => record.type === BattleReportType.END);
}

function recordsIn(sent: BattleRecord[] | Bytes): BattleRecord[] {
  const records = sent instanceof ArrayBuffer || ArrayBuffer.isView(sent) ? decodeBytes(sent) : sent;
  if (!Array.isArray(records) || !records.every((record) => record?.type)) {
    throw new Error('The records of a battle report are no list of records');
  }
  records.forEach(fillZeros);
  return records;
}

/** Changes the record itself, as copying the tens of thousands in a long battle would block the game. */
function fillZeros(record: BattleRecord): void {
  for (const field of ZEROS) (record as Partial<Record<typeof field, number>>)[field] ??= 0;
  if ('valueReports' in record) record.valueReports?.forEach(fillZeros);
}
