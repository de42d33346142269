import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { AccountModule } from '#login/account/AccountModule';
import { AccountNetCmd } from '#login/account/AccountNetCmd';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { NetMgr } from '#net/NetMgr';
import { BattleConfigLO } from '#tables/battle/BattleConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import { BattleConst } from '../../sim/data/BattleConst';
import type { BattleRecord, BattleRecordVo, EndRecord } from '../../sim/data/BattleRecords';
import { BattleReportType } from '../../sim/data/BattleReportType';
import { BattleResult } from '../../sim/data/BattleResult';
import { BattleType } from '../../sim/data/BattleType';
import { SHBattleMoleType } from '../../sim/data/SHBattleMode';
import { SHBattleRoomMgr } from '../../sim/rooms/SHBattleRoomMgr';
import type { ReportHandler } from '../../sim/scene/SHSceneBase';
import type { AditionData, BaseBattleResultConfig } from '../results/BaseBattleResultConfig';
import { BattleResultRegistry } from '../results/BattleResultRegistry';
import { BattleParam } from './BattleParam';
import { type BattleComplete, type BattleInfo, endOf, isReport, type ModuleObj, unpackReport } from './BattleReport';
import { ResultUpload } from './ResultUpload';

const REPLAY_SPEED = 2;
/** A result that was sent when the battle was computed is already old at the end, so the server needs less time. */
const SENT_EARLIER_LIMIT_MS = 3300;
const SENT_NOW_LIMIT_MS = 8000;

/** Decides where a room's battle comes from (a report, computed at once, or live) and sends its result. */
export class BattleSceneData {
  readonly param = new BattleParam();
  battleType = '';
  /** Also contains the report of the battle. */
  resultCfg: BaseBattleResultConfig | null = null;
  battleComplete: BattleComplete | null = null;
  moduleObj: ModuleObj = null;
  needRequestUploadBattleResult = false;
  /** True if the battle is played from a list of records instead of running live. */
  isQuickBattle = false;
  /** True if the server has decided the battle. */
  isPlayReprot = false;
  speed = 1;
  isStop = false;
  private autoSkill = false;
  private upload: ResultUpload | null = null;
  /** False if the server has refused the client's own result. Undefined before its answer. */
  private isJudged: boolean | undefined = true;
  /** `loginCount` when the result was sent. If it is still the same, the server's answer is only late. */
  private sentIn = 0;
  /** `resetCount` when the server had decided. */
  private decidedIn = 0;

  get battleSettingLO(): TableRow<typeof BattleConfigLO> | undefined {
    return BattleConfigLO.get(this.battleType);
  }

  get model(): SHBattleMoleType {
    return SHBattleMoleType._1V1;
  }

  /** The player may keep full anger for his button. Otherwise it is always let loose by itself. */
  get hasAngerChoice(): boolean {
    return !this.isPlayReprot && !this.battleSettingLO?.isPvp;
  }

  get isAutoSkill(): boolean {
    return !this.hasAngerChoice || this.autoSkill;
  }

  /** True if the battle isn't shown. */
  get isIgnored(): boolean {
    return BattleConst.ignore || this.param.ignore;
  }

  /** The playback rate of the speed level that the player has chosen. */
  get storedSpeed(): number {
    const level = ClientDataModule.ins.getValue(BattleConst.ADD_SPEED_KEY);
    return BattleConst.getSpeedRate(level) ?? (this.param.isReplayReport ? REPLAY_SPEED : 1);
  }

  init(info: BattleInfo, aditionData?: AditionData, battleComplete: BattleComplete | null = null): void {
    this.takeBattle(info, aditionData, battleComplete);
    const { param } = this;
    this.needRequestUploadBattleResult =
      !this.isPlayReprot && this.battleType !== BattleType.TEST.name && param.isServerCheck && !param.isReplayReport;
    this.isQuickBattle = this.isPlayReprot || BattleConst.isQuickBattle || this.isIgnored || param.isQuickBattle;
    if (this.getReports().length === 0) SHBattleRoomMgr.ins.enter(this.resultCfg?.reprot?.battleInitInfo ?? null);
  }

  /** A live battle starts to report its records. Any other battle has all of them when this returns. */
  start(onReport: ReportHandler | null = null): void {
    const scene = SHBattleRoomMgr.ins.getRoom(this.battleType);
    if (!this.isQuickBattle) {
      scene?.action(onReport, this.speed, !this.hasAngerChoice);
      return;
    }
    if (scene && this.getReports().length === 0) {
      this.copyBattleReport(scene.quickBattle(this.resultCfg?.reprot?.battleInitInfo.angerManualInfos));
    }
    const end = this.getEnd();
    if (this.needRequestUploadBattleResult) this.sendResult(end);
  }

  getReports(): BattleRecord[] {
    return this.resultCfg?.reprot?.allReports ?? [];
  }

  /** The last record of a battle played from a list. An incomplete list gets one, as it would never end otherwise. */
  getEnd(): EndRecord {
    const records = this.getReports();
    const found = endOf(records);
    if (found) return found;
    const { time = 0, realtime } = records.at(-1) ?? {};
    const result = this.resultCfg?.reprot?.battleResult ?? BattleResult.DEFEND.name;
    const end: EndRecord = { type: BattleReportType.END, owner: null, time, realtime, result, uploadVo: null };
    this.addReport(end);
    return end;
  }

  addReport(record: BattleRecord): void {
    const report = this.resultCfg?.reprot;
    if (!report) return;
    report.allReports ??= [];
    // Copied, as a unit reuses its move record.
    report.allReports.push(record.type === BattleReportType.MOVE ? { ...record } : record);
  }

  /** Adds the data that the room's report lacks. */
  copyBattleReport(computed: BattleRecordVo): void {
    const report = this.resultCfg?.reprot;
    if (!report) return;
    if (!report.allReports?.length) report.allReports = computed.allReports;
    report.battleResult ??= computed.battleResult;
    report.attackRecorder ??= computed.attackRecorder;
    report.defendRecorder ??= computed.defendRecorder;
    report.battleReportAddress ??= computed.battleReportAddress;
    report.costTime ||= computed.costTime;
  }

  /** Adds the end of the battle to the report. Calls `onDone` when the winner is known, as the server may disagree. */
  judge(end: EndRecord, onDone: () => void): void {
    const report = this.resultCfg?.reprot;
    if (report) report.battleResult = end.result;
    if (report && end.uploadVo) {
      report.attackRecorder = end.uploadVo.attackerUploadVo;
      report.defendRecorder = end.uploadVo.defenderUploadVo;
      report.costTime = end.uploadVo.costTime;
    }
    if (this.needRequestUploadBattleResult && !this.isQuickBattle) this.sendResult(end);
    // A hidden battle takes no time, so its result wasn't sent earlier.
    const wasSentEarlier = this.isQuickBattle && !this.isIgnored;
    if (this.upload) this.upload.whenDone(wasSentEarlier ? SENT_EARLIER_LIMIT_MS : SENT_NOW_LIMIT_MS, onDone);
    else onDone();
  }

  setAutoSkill(isAuto: boolean): void {
    if (this.hasAngerChoice) this.autoSkill = isAuto;
  }

  /** Passes the result of the battle to its feature. */
  end(): void {
    const { resultCfg } = this;
    this.dropUpload();
    this.runModuleCallBack();
    resultCfg?.exit();
  }

  runModuleCallBack(): void {
    const { battleComplete, moduleObj } = this;
    const { loginCount, resetCount } = ModuleMgr.ins;
    this.battleComplete = this.moduleObj = null;
    const isJudged = this.isJudged ?? this.sentIn === loginCount;
    battleComplete?.(this.resultCfg?.isWin ?? false, moduleObj, !isJudged, this.decidedIn !== resetCount);
  }

  dispose(): void {
    this.dropUpload();
    this.resultCfg = this.battleComplete = this.moduleObj = null;
    this.isJudged = true;
    this.speed = 1;
    this.isStop = false;
  }

  /** Resets the data of the last battle and takes those of the new one, for all kinds of rooms. */
  protected takeBattle(info: BattleInfo, aditionData: AditionData, battleComplete: BattleComplete | null): void {
    this.dispose();
    this.battleComplete = battleComplete;
    // A report is already decided, and any other battle will be with the server's answer.
    this.decidedIn = ModuleMgr.ins.resetCount;
    this.isPlayReprot = isReport(info);
    const report = unpackReport(isReport(info) ? info : { battleInitInfo: info });
    this.battleType = report.battleInitInfo.type;
    const results = BattleResultRegistry.ins;
    this.resultCfg = this.param.isReplayReport
      ? results.getTestResult(report, aditionData)
      : results.getResult(report, aditionData);
    this.speed = this.storedSpeed;
    this.autoSkill = !!ClientDataModule.ins.getValue(BattleConst.AUTO_SKILL_KEY);
  }

  private sendResult(end: EndRecord): void {
    this.dropUpload();
    if (!end.uploadVo) return;
    const report = this.resultCfg?.reprot;
    this.isJudged = undefined;
    this.sentIn = ModuleMgr.ins.loginCount;
    const upload = new ResultUpload(end.uploadVo, ({ result, moduleObj }, isJudged) => {
      end.result = result;
      if (report) report.battleResult = result;
      this.moduleObj = (isJudged === undefined ? this.resultCfg?.ownVerdict : moduleObj) ?? {};
      this.isJudged = isJudged;
      this.decidedIn = ModuleMgr.ins.resetCount;
    });
    this.upload = upload;
    // A restored connection can't be used before the login on it.
    if (NetMgr.ins.connection.connected && !AccountNetCmd.ins.isReturning) {
      upload.send();
      return;
    }
    // The connection may be restored before the result has to be shown.
    const sendLate = () => {
      AccountModule.ins.off(AccountModule.RE_LOGIN, this, sendLate);
      if (!upload.isOpen) return;
      this.sentIn = ModuleMgr.ins.loginCount;
      upload.send();
    };
    AccountModule.ins.on(AccountModule.RE_LOGIN, this, sendLate);
  }

  private dropUpload(): void {
    this.upload?.cancel();
    this.upload = null;
  }
}
