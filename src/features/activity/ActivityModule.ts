import { App } from '#framework/App';
import { Dictionary } from '#framework/core/Dictionary';
import { ErrorHook } from '#framework/core/ErrorHook';
import { MVCRegister } from '#framework/decorators';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { ActivityInsHelper } from '#framework/modules/ActivityInsHelper';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import type { Id } from '#framework/requests/Commands';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { SdkFacade } from '#login/channel/SdkFacade';
import { FeatureEntries } from '#main/FeatureEntries';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { ActivityModuleIdx } from '#net/protocol/ActivityModuleIdx';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { ActivityMsg } from './ActivityMsg';
import { ActivityState } from './ActivityState';
import type { ActivityType } from './ActivityType';
import type { ActivityConfig, BaseActivityParser } from './BaseActivityParser';
import type { ActivityContents, ActivityLoginInfo, ActivityRecord } from './records';

type ParserClass<Parser = BaseActivityParser> = new () => Parser;

declare module '#framework/modules/Modules' {
  interface Modules {
    ActivityModule: ActivityModule;
  }
}

declare module '#main/FeatureEntry' {
  interface Registries {
    /** The parser of each type of activity. */
    parsers: { reg(type: ActivityType, parser: ParserClass): void };
  }
}

const NONE: readonly BaseActivityParser[] = [];

/** A build that is under review has no activities. */
export function areActivitiesOff(): boolean {
  return SdkFacade.checkFlag(ChannelFlag.SH_ON);
}

/** Every activity that the player has now, each as a parser of its type. A look-up with a class finds only those. */
@MVCRegister('ActivityModule')
export class ActivityModule extends BaseModule {
  declare static readonly ins: ActivityModule;
  static override readonly moduleId = ActivityModuleIdx.MODULE;

  /** By activity id, in the order of arrival. */
  readonly activityMap = new Dictionary<BaseActivityParser>();
  /** The lists in it are replaced, never changed, so a caller may go on reading the one that it has. */
  private readonly clientMap = new Map<string, readonly BaseActivityParser[]>();
  private readonly nextStart = new Deadline();
  private parserDict: ReadonlyMap<string, ParserClass> | undefined;

  override onInit(info?: ActivityLoginInfo): void {
    ActivityInsHelper.ins = this;
    if (!info) App.log.log('ActivityModule登录下发数据为空，请联系服务端同学');
    else if (!areActivitiesOff()) this.updateAllActivitiesInfo(Object.values(info.activityInfos ?? {}), false);
  }

  override onEnterGame(): void {
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.refreshItemChange);
    this.refreshActivityRedPoint();
    for (const parser of this.parsers) this.watchConditions(parser);
  }

  override onZeroHour(): void {
    for (const parser of this.parsers) parser.zeroUpdate();
    this.updateModel(ActivityMsg.OnZeroRefreshActivity);
  }

  override onExitGame(): void {
    for (const parser of this.parsers) parser.disposeObj();
    this.activityMap.clear();
    this.clientMap.clear();
  }

  get parsers(): readonly BaseActivityParser[] {
    return this.activityMap.getValues();
  }

  getActivityVoById(id: Id): BaseActivityParser | undefined;
  getActivityVoById<Parser>(id: Id, cls: ParserClass<Parser>): Parser | undefined;
  getActivityVoById(id: Id, cls?: ParserClass<unknown>): unknown {
    return ofClass(this.activityMap.getByKey(id), cls);
  }

  /** The activity behind a UI id; of several, the one that came last. */
  getActivityByUiId(uiId: string): BaseActivityParser | undefined;
  getActivityByUiId<Parser>(uiId: string, cls: ParserClass<Parser>): Parser | undefined;
  getActivityByUiId(uiId: string, cls?: ParserClass<unknown>): unknown {
    return ofClass(this.getActivitiesByClientType(uiId).at(-1), cls);
  }

  /** The activities of a client type, in the order of arrival. */
  getActivitiesByClientType(clientType: string): readonly BaseActivityParser[] {
    return this.clientMap.get(clientType) ?? NONE;
  }

  checkActivityOpen(uiId: string): boolean {
    return this.getActivityByUiId(uiId)?.isOpen() ?? false;
  }

  /** The row of the activity whose entry this UI id is, also when the player doesn't have that activity now. */
  getActivityLo(clientType: string): ActivityConfig | undefined {
    return ActivityTypeConfigLO.getMultiOne(['clientType'], [clientType]);
  }

  /** Despite its name it takes the name of an `ActivityType`. */
  getParserByUiId(typeName: string): ParserClass | undefined {
    this.parserDict ??= registerActivityParser();
    return this.parserDict.get(typeName);
  }

  /** Adds an activity, or gives a known one its new record. Without `notify`, as at the login, no red point changes. */
  updateActivityInfo(record: ActivityRecord | null | undefined, notify = true): void {
    if (!record) return;
    const known = this.getActivityVoById(record.id);
    known?.updateActivity(record);
    const parser = known ?? this.add(record);
    if (!parser) return;
    if (!notify) return;
    this.awaitStart();
    parser.upDateRed();
    if (!known) {
      this.watchConditions(parser);
      this.updateModel(ActivityMsg.OnRefreshActivitySingleAdd, parser);
    }
    this.updateModel(ActivityMsg.OnRefreshActivitySingleChange, parser);
  }

  /** An activity that the list doesn't name has ended. A record that can't be read doesn't keep the others out. */
  updateAllActivitiesInfo(all: readonly (ActivityRecord | null)[], notify = true): void {
    const records = all.filter((record) => !!record);
    const named = new Set(records.map(({ id }) => `${id}`));
    const expired = this.parsers.filter(({ activityId }) => !named.has(`${activityId}`));
    for (const record of records) {
      try {
        this.updateActivityInfo(record, notify);
      } catch (error) {
        ErrorHook.report(error, `activity ${record.id}`);
      }
    }
    for (const parser of expired) this.removeActivity(parser);
    this.awaitStart();
    this.notifyActivityMainChange();
  }

  changeState(parser: BaseActivityParser, state: ActivityState): void {
    parser.updateState(state);
    if (state === ActivityState.STOP) {
      this.removeActivity(parser);
      return;
    }
    parser.upDateRed();
    this.notifyActivityMainChange();
  }

  removeActivity(parser: BaseActivityParser | undefined): void {
    if (!parser) return;
    const { clientType, redId } = parser;
    const others = this.getActivitiesByClientType(clientType).filter((each) => each !== parser);
    this.clientMap.set(clientType, others);
    this.activityMap.removeByKey(parser.activityId);
    StorageBoxMgr.removeRecord(clientType);
    parser.disposeObj();
    if (redId) RedPointMgr.ins.updateRedPoint(redId, false);
    others.at(-1)?.upDateRed();
    this.updateModel(ActivityMsg.OnRefreshActivitySingleRemove, clientType);
  }

  updateActivityDictInfo(contents: ActivityContents): void {
    for (const [id, content] of Object.entries(contents)) this.getActivityVoById(id)?.updateActivityInfo(content);
    this.notifyActivityMainChange();
  }

  updateZoreActivityDictInfo(contents: ActivityContents): void {
    for (const [id, content] of Object.entries(contents)) this.getActivityVoById(id)?.updateZoreActivityInfo(content);
    this.notifyActivityMainChange();
  }

  refreshActivityRedPoint(): void {
    for (const parser of this.parsers) parser.upDateRed();
  }

  refreshItemChange(): void {
    for (const parser of this.parsers) parser.updateItemChange();
  }

  openPopFaceWin(): void {
    for (const parser of this.parsers) parser.openPopFace?.();
  }

  notifyActivityMainChange(): void {
    this.updateModel(ActivityMsg.OnRefreshActivityMain);
  }

  notifyActivityDraw(clientType: string): void {
    this.updateModel(ActivityMsg.OnRefreshActivityDrawReward);
    this.updateModel(ActivityMsg.OnRefreshActivitySingleDraw, clientType);
  }

  notifyActivityBuy(): void {
    this.updateModel(ActivityMsg.OnRefreshActivityBuyGood);
  }

  notifyActivityOperate(): void {
    this.updateModel(ActivityMsg.OnRefreshActivityOperate);
  }

  notifyActivityAttackBack(): void {
    this.updateModel(ActivityMsg.OnRefreshAttackBack);
  }

  notifyActivityLottery(clientType: string): void {
    this.updateModel(ActivityMsg.OnRefreshActivityLottery, clientType);
  }

  notifyAdvertimentDouble(clientType: string): void {
    this.updateModel(ActivityMsg.OnRefreshAdvertimentDouble, clientType);
  }

  notifyActivityGlobalInfoChange(): void {
    this.updateModel(ActivityMsg.OnRefreshActivityGlobalInfo);
  }

  /** A record may come shortly before its activity starts, as the gifts of a new day do: no push tells of the start. */
  private awaitStart(): void {
    const waiting = this.parsers.filter(({ state }) => state === ActivityState.NOT_START);
    if (waiting.length === 0) return;
    this.nextStart.set(Math.min(...waiting.map(({ startTime }) => startTime)), () => {
      for (const parser of waiting) {
        if (parser.startTime <= TimerMgr.time) this.changeState(parser, ActivityState.START);
      }
      this.awaitStart();
    });
  }

  /** An activity that is still locked for the player lights its red point at the moment when it opens. */
  private watchConditions({ config, uisettingLo }: BaseActivityParser): void {
    for (const id of [config?.conditionId, uisettingLo?.conditionID]) {
      if (id && !ConditionMgr.checkCondition(id)) ConditionMgr.regViewFunByConId(id, this, this.onUnlocked);
    }
  }

  private onUnlocked(): void {
    this.refreshActivityRedPoint();
    this.notifyActivityMainChange();
  }

  private add(record: ActivityRecord): BaseActivityParser | undefined {
    const config = ActivityTypeConfigLO.get(record.id);
    if (!config || record.endTime < TimerMgr.time) {
      App.log.log(`活动id：${record.id}, ${config ? '活动已结束' : '配置不存在'}`);
      return undefined;
    }
    const Parser = this.getParserByUiId(config.activityType);
    if (!Parser) {
      App.log.error(`活动id：${record.id}, 活动解析器不存在`);
      return undefined;
    }
    const parser = new Parser();
    parser.init(record);
    this.activityMap.push(record.id, parser);
    this.clientMap.set(config.clientType, [...this.getActivitiesByClientType(config.clientType), parser]);
    return parser;
  }
}

function ofClass(parser: BaseActivityParser | undefined, cls: ParserClass<unknown> | undefined): unknown {
  return !cls || parser instanceof cls ? parser : undefined;
}

function registerActivityParser(): ReadonlyMap<string, ParserClass> {
  const classes = new Map<string, ParserClass>();
  FeatureEntries.run('parsers', {
    reg(type, parser) {
      if (classes.has(type)) throw new Error(`The activity type ${type} has two parsers`);
      classes.set(type, parser);
    },
  });
  return classes;
}
