import { Dictionary } from '#framework/core/Dictionary';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { Thresholds } from '#model/claim/Thresholds';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import { PlayerModule } from '#model/player/PlayerModule';
import type { RewardKeeper } from '#model/reward/KeptRewardParser';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { CorpsModuleIdx } from '#net/protocol/CorpsModuleIdx';
import { CorpsActiveBoxConfigLO } from '#tables/guild/CorpsActiveBoxConfigLO';
import { CorpsDonateSettingLO } from '#tables/guild/CorpsDonateSettingLO';
import { CorpsLevelLimitLO } from '#tables/guild/CorpsLevelLimitLO';
import { CorpsHelper } from './CorpsHelper';
import { CorpsJobType } from './CorpsJobType';
import { CorpsMsg } from './CorpsMsg';
import { CorpsNetCmd } from './CorpsNetCmd';
import { CorpsPermissionType } from './CorpsPermissionType';
import { CorpsTaskModel } from './CorpsTaskModel';
import type { Corps, CorpsApplicant, CorpsMember, CorpsModuleInfo } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    CorpsModule: CorpsModule;
  }
}

/** For today: the donation window has been opened. */
const DONATE_LOGIN = 'DONATE_LOGIN';

const NO_GUILD = -1;

/** Counts of nothing may be left out of the server's record. */
const NOTHING_YET = { exp: 0, dailyActive: 0, applyLevelLimit: 0, autoApprove: false };

/** The player's guild: its record, its members, those who want to join, and what the player has given and drawn today. */
@MVCRegister('CorpsModule')
export class CorpsModule extends BaseModule implements RewardKeeper {
  declare static readonly ins: CorpsModule;
  static override readonly moduleId = CorpsModuleIdx.MODULE;

  corpsVo: Corps | null = null;
  readonly members = new Dictionary<CorpsMember>();
  readonly applyVoMap = new Dictionary<CorpsApplicant>();
  /** When the player has applied to which guild. */
  readonly hasappleiDs = new Map<string, number>();
  drawDailyBoxIds: number[] = [];
  donateMap: Record<number, number> = {};
  /** What the guild's activity of the day pays. */
  readonly dayBoxes = new Thresholds({
    rows: () => CorpsActiveBoxConfigLO.getAll().filter(({ active }) => active > 0),
    needOf: ({ active }) => active,
    value: () => this.corpsVo?.dailyActive,
    drawn: () => this.drawDailyBoxIds,
  });
  tasks: CorpsTaskModel | undefined;
  private myMember: Partial<CorpsMember> | null = null;

  /** The login data tell only the guild's id; the rest is asked for once the function is open. */
  override onInit(loginData?: { corpsId?: Id | null }): void {
    const corpsId = loginData?.corpsId ?? NO_GUILD;
    this.myMember = { corpsId };
    this.hasappleiDs.clear();
    if (this.corpsVo && !isSameId(this.corpsVo.id, corpsId)) this.forgetGuild();
  }

  override onEnterGame(): void {
    ConditionMgr.regViewFunByUiSettingId(UiId.CORPS, this, this.load);
    keepRedPoints(UiId.CORPS, [this, ClientDataModule.ins], {
      [RedPointId.CORPS_DONATE]: () => this.isDonationDue,
      [RedPointId.CORPS_INFO_APPLY]: () =>
        this.applyVoMap.length > 0 && CorpsHelper.hasPermissions(CorpsPermissionType.APPROVE_APPLY),
    });
  }

  override onZeroHour(): void {
    if (this.corpsVo) this.corpsVo.dailyActive = 0;
    for (const info of Object.values(this.tasks?.taskInfos ?? {})) info.draw = info.finish = false;
    if (this.myMember) this.myMember.todayDonateTimes = 0;
    for (const member of this.membersArr) member.todayDonate = 0;
    this.drawDailyBoxIds = [];
    this.donateMap = {};
    this.updateModel(CorpsMsg.ZORE_HOUR);
  }

  isOpen(showTips = true): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.CORPS, showTips);
  }

  /** The player's own record. It is short until the server has sent the whole. */
  get me(): Partial<CorpsMember> | null {
    return this.myMember;
  }
  /** The spelling is older than the code. */
  get hasCrops(): boolean {
    return Number(this.myMember?.corpsId) > 0;
  }
  get myJob(): string {
    return this.myMember?.job ?? '';
  }
  get isLeader(): boolean {
    return this.myJob === CorpsJobType.CHIEF.name;
  }
  /** -1 for a player without a record. */
  get joinTime(): number {
    return this.myMember?.joinedTime ?? -1;
  }

  get corpsId(): Id | undefined {
    return this.corpsVo?.id;
  }
  get corpsName(): string {
    return this.corpsVo?.name ?? '暂无帮派';
  }
  get corpsLv(): number {
    return this.corpsVo?.level ?? 0;
  }
  get corpsIcon(): number {
    return this.corpsVo?.icon ?? 0;
  }
  get corpsExp(): number {
    return this.corpsVo?.exp ?? 0;
  }
  get corpsNextLvExp(): number {
    return CorpsLevelLimitLO.get(this.corpsLv)?.exp ?? 0;
  }
  get isTopLevel(): boolean {
    return !CorpsLevelLimitLO.has(this.corpsLv + 1);
  }
  /** How much of the next level has been built. At the last one more is built, but leads nowhere. */
  get levelProgress(): { share: number; text: string } {
    const { corpsExp, corpsNextLvExp } = this;
    if (this.isTopLevel) return { share: 1, text: '已满级' };
    return { share: corpsNextLvExp ? corpsExp / corpsNextLvExp : 0, text: `${corpsExp}/${corpsNextLvExp}` };
  }
  /** The guild's own record need not name the chief: the members do. */
  get leader(): CorpsMember | null {
    if (!this.corpsVo) return null;
    return this.corpsVo.leader ?? this.membersArr.find(({ job }) => job === CorpsJobType.CHIEF.name) ?? null;
  }

  /** The members in the order in which they came. */
  get membersArr(): readonly CorpsMember[] {
    return this.members.getValues();
  }
  get memberNum(): number {
    return this.members.length;
  }
  getMemberVo(id: Id): CorpsMember | undefined {
    return this.members.getByKey(id);
  }
  IsSameCorps(id: Id | null | undefined): boolean {
    return Number(id) > 0 && isSameId(id, this.corpsVo?.id ?? NO_GUILD);
  }

  isCanDonate(donateId: number): boolean {
    const row = CorpsDonateSettingLO.get(donateId);
    return !!row && (this.donateMap[donateId] ?? 0) < row.timesLimit;
  }

  initData(content: CorpsModuleInfo): void {
    const { info, drawDailyBoxIds, donateMap, taskInfos } = content;
    const { todayDonate, currentDonate, todayDonateTimes, totalDonateTimes, active } = content;
    const { id, name, level, vip, fight } = PlayerModule.ins.vo;
    this.myMember = {
      ...{ id, name, level, vip, fight, online: true },
      ...{ todayDonate, currentDonate, todayDonateTimes, totalDonateTimes, active },
      ...{ job: info.job ?? '', joinedTime: info.joinedTime, exitTime: info.exitTime },
      corpsId: info.corpsVo?.id ?? NO_GUILD,
    };
    this.drawDailyBoxIds = drawDailyBoxIds ?? [];
    this.donateMap = donateMap ?? {};
    this.tasks?.dispose();
    this.tasks = new CorpsTaskModel(taskInfos ?? {});
    if (!info.corpsVo) {
      if (this.corpsVo) this.forgetGuild();
      return;
    }
    this.updateModel(CorpsMsg.CORPS_JOIN);
    this.upCorpsVo(info.corpsVo);
  }

  upCorpsVo(corps: Corps): void {
    this.corpsVo = { ...NOTHING_YET, ...corps };
    if (!this.hasCrops) {
      this.myMember = { ...this.myMember, corpsId: corps.id };
      this.updateModel(CorpsMsg.CORPS_JOIN);
    }
    this.updateModel(CorpsMsg.CORPS_INFO_UP);
  }

  /** Some fields of the guild's record are new. */
  changeCorps(fields: Partial<Corps>, message = CorpsMsg.CORPS_INFO_UP): void {
    if (this.corpsVo) Object.assign(this.corpsVo, fields);
    this.updateModel(message);
  }

  upMyMemberInfo(member: CorpsMember): void {
    this.myMember = member;
    this.hasappleiDs.clear();
    this.updateModel(CorpsMsg.CORPS_MY_INFO_UP);
  }

  upMembers(members: readonly CorpsMember[]): void {
    this.members.clear();
    for (const member of members) this.keep(member);
    this.updateModel(CorpsMsg.CORPS_MENBERS_UP);
  }

  addMember(member: CorpsMember): void {
    this.keep(member);
    this.updateModel(CorpsMsg.CORPS_MENBERS_UP);
  }

  removeMemberById(id: Id): void {
    this.members.removeByKey(id);
    this.updateModel(CorpsMsg.CORPS_MENBERS_UP);
  }

  changeJob(id: Id, job: string): void {
    const member = this.getMemberVo(id);
    if (member) member.job = job;
    this.updateModel(CorpsMsg.CORPS_MENBERS_UP);
  }

  /** The player hands the guild over. */
  bzChange(id: Id): void {
    const heir = this.getMemberVo(id);
    if (heir) {
      const own = this.getMemberVo(PlayerModule.ins.id);
      for (const chief of [this.myMember, own]) if (chief) chief.job = CorpsJobType.MEMBER.name;
      heir.job = CorpsJobType.CHIEF.name;
      if (this.corpsVo) this.corpsVo.leader = heir;
    }
    this.updateModel(CorpsMsg.CORPS_MENBERS_UP);
  }

  upCorpsApplyVos(applicants: readonly CorpsApplicant[] | null = []): void {
    this.applyVoMap.clear();
    for (const applicant of applicants ?? []) this.applyVoMap.push(applicant.id, applicant);
    this.updateModel(CorpsMsg.CORPS_APPLY_UP);
  }

  removeApplyVo(id: Id): void {
    this.applyVoMap.removeByKey(id);
    this.updateModel(CorpsMsg.CORPS_APPLY_UP);
  }

  /** The player has applied to a guild, or taken it back. */
  noteApplied(corpsId: Id, isPending: boolean): void {
    if (isPending) this.hasappleiDs.set(`${corpsId}`, TimerMgr.time);
    else this.hasappleiDs.delete(`${corpsId}`);
    this.updateModel(CorpsMsg.APPLY_INFO);
  }

  /** The player has left, or was thrown out: the time until they may join again begins. */
  exitCorps(): void {
    this.myMember = { ...this.myMember, corpsId: NO_GUILD, job: '', exitTime: TimerMgr.time };
    this.forgetGuild();
  }

  drawActiveRewardHandlerS2C(boxId: number): void {
    this.drawDailyBoxIds.push(boxId);
    this.updateModel(CorpsMsg.CORPS_ACTIVE_REWARD);
  }

  corpsDonateHandlerS2C(donateId: number, todayTimes: number): void {
    this.donateMap[donateId] = (this.donateMap[donateId] ?? 0) + 1;
    const { myMember } = this;
    if (myMember) {
      myMember.todayDonateTimes = todayTimes;
      myMember.totalDonateTimes = (myMember.totalDonateTimes ?? 0) + 1;
    }
    this.updateModel(CorpsMsg.CORPS_EXP_UP);
  }

  /** The donation window was open today: its dot no longer asks for that. */
  noteDonationSeen(): void {
    if (ClientDataModule.ins.getDayValue(DONATE_LOGIN)) return;
    ClientDataModule.ins.setDayValue(DONATE_LOGIN, true);
    this.updateModel(CorpsMsg.CORPS_MY_INFO_UP);
  }

  noteTaskDrawn(taskId: number): void {
    this.tasks?.onDrawTaskReward(taskId);
    this.updateModel(CorpsMsg.DAILY_TASK_FINISH);
  }

  /**
   * The player has earned activity for the guild. Its sum may have been pushed already, and counted twice it would ask
   * for the treasury too early: so the guild's record is asked for instead.
   */
  writeReward({ amount }: RewardRecord): void {
    if (!this.corpsVo) return;
    if (this.myMember) this.myMember.active = (this.myMember.active ?? 0) + amount;
    CorpsNetCmd.ins.loadCorps();
  }

  writeCost(): void {
    this.updateModel(CorpsMsg.DAILY_CORPS_ACTIVE);
  }

  private load(): void {
    CorpsNetCmd.ins.getModuleInfo();
  }

  private keep(member: CorpsMember): void {
    this.members.push(member.id, member);
    if (this.corpsVo && member.job === CorpsJobType.CHIEF.name) this.corpsVo.leader = member;
    if (isSameId(member.id, PlayerModule.ins.id)) this.myMember = member;
  }

  private forgetGuild(): void {
    this.corpsVo = null;
    this.members.clear();
    this.applyVoMap.clear();
    this.hasappleiDs.clear();
    this.updateModel(CorpsMsg.CORPS_MY_INFO_UP);
    this.updateModel(CorpsMsg.CORPS_EXIT);
  }

  /** Whether the donation window wasn't open today, or a box of the day waits. */
  private get isDonationDue(): boolean {
    if (!this.corpsVo || !ConditionMgr.checkConditionByUiId(UiId.CORPS_DONATE)) return false;
    return !ClientDataModule.ins.getDayValue(DONATE_LOGIN) || this.dayBoxes.due.length > 0;
  }
}
