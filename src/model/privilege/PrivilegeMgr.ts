import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { ActivityInsHelper } from '#framework/modules/ActivityInsHelper';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { PrivilegedSettingLO } from '#tables/shop/PrivilegedSettingLO';
import { Privilege, type PrivilegeSource } from './Privilege';
import type { PrivilegeType } from './PrivilegeType';

/** A privilege type, or the id of a row of `PrivilegedSettingLO`. */
type PrivilegeKey = PrivilegeType | string | number;

/** Gathers the privileges that features grant, and drops each when its time is over. */
@SingletonM
export class PrivilegeMgr extends Listener {
  declare static readonly ins: PrivilegeMgr;
  /** Event: a privilege has ended. */
  static readonly EXPIRES = 'EXPIRES';
  /** Event: the privileges of one source or of all were read again. */
  static readonly UPDATED = 'UPDATED';

  readonly privileges: Privilege[] = [];
  /** The head of each group, by effect type. */
  readonly privilegeMap = new Map<string, Privilege>();
  /** The sources by their key, so that a new object for the same activity replaces the old one. */
  readonly regModuleMap = new Map<number | string, PrivilegeSource>();
  readonly modulePrivilege = new Map<PrivilegeSource, Privilege[]>();
  private readonly deadline = new Deadline();

  /** Adds a privilege that its source does not list itself. */
  static add(privilege: Privilege, source: PrivilegeSource): void {
    App.log.log('记录手动添加的特权: Privilege ->', privilege);
    PrivilegeMgr.ins.add(privilege, source);
  }

  /** Reads the privileges of a source again. Call it when they have changed. */
  static update(source: PrivilegeSource): void {
    const mgr = PrivilegeMgr.ins;
    mgr.reg(source);
    mgr.removeAllOf(source);
    mgr.addAllOf(source);
    mgr.expire();
    mgr.updateModel(PrivilegeMgr.UPDATED);
  }

  /** The head of the group, which answers for all its members. */
  static get(key: PrivilegeKey): Privilege | undefined {
    const type = typeof key === 'object' ? key.name : PrivilegedSettingLO.get(key)?.effects?.[0]?.type;
    return type ? PrivilegeMgr.ins.privilegeMap.get(type) : undefined;
  }

  static has(key: PrivilegeKey): boolean {
    const row =
      typeof key === 'object' ? PrivilegedSettingLO.getMultiOne(['type'], [key.name]) : PrivilegedSettingLO.get(key);
    if (row) return PrivilegeMgr.ins.privilegeMap.has(row.type);
    if (typeof key === 'object') App.tips.toast(`未配置的特权：${key.name}`);
    return false;
  }

  static getValue(key: PrivilegeKey): number {
    return PrivilegeMgr.get(key)?.value ?? 0;
  }

  /** The value of the row, and that of the first listed row with the same effect. Null when none has the same. */
  static checkPrivilege(id: number, ids: readonly number[]): [own: number, listed: number] | null {
    const own = PrivilegedSettingLO.get(id)?.effects?.[0];
    for (const listedId of ids) {
      const listed = PrivilegedSettingLO.get(listedId)?.effects?.[0];
      if (own && listed?.type === own.type) return [own.value, listed.value];
    }
    return null;
  }

  /** Reads all privileges anew, also after a reconnection. Otherwise each source calls `update` itself. */
  init(): void {
    this.reset();
    for (const { id } of ActivityTypeConfigLO.getAll()) {
      const activity = ActivityInsHelper.ins?.getActivityVoById(id);
      if (activity?.isOpen() && isSource(activity)) this.reg(activity);
    }
    for (const cls of ModuleMgr.ins.getModules().values()) {
      if (isSource(cls.ins)) this.reg(cls.ins);
    }
    for (const source of this.modulePrivilege.keys()) this.addAllOf(source);
    this.expire();
    this.updateModel(PrivilegeMgr.UPDATED);
  }

  reset(): void {
    this.privileges.length = 0;
    this.privilegeMap.clear();
    this.modulePrivilege.clear();
    this.regModuleMap.clear();
  }

  reg(source: PrivilegeSource): void {
    if (this.modulePrivilege.has(source)) return;
    const { moduleId } = source;
    const before = moduleId === undefined ? undefined : this.regModuleMap.get(moduleId);
    if (before) {
      this.removeAllOf(before);
      this.modulePrivilege.delete(before);
    }
    if (moduleId !== undefined) this.regModuleMap.set(moduleId, source);
    this.modulePrivilege.set(source, []);
  }

  add(privilege: Privilege, source: PrivilegeSource): void {
    if (this.privileges.includes(privilege)) {
      App.log.log('已经合并过了');
      return;
    }
    this.reg(source);
    this.modulePrivilege.get(source)?.push(privilege);
    this.privileges.push(privilege);
    this.regroup(privilege.type);
  }

  remove(privilege: Privilege): void {
    drop(this.privileges, privilege);
    drop(this.modulePrivilege.get(privilege.moduleIns) ?? [], privilege);
    this.regroup(privilege.type);
  }

  private removeAllOf(source: PrivilegeSource): void {
    for (const privilege of [...(this.modulePrivilege.get(source) ?? [])]) this.remove(privilege);
  }

  private addAllOf(source: PrivilegeSource): void {
    for (const grant of source.getPrivileges() ?? []) this.add(Privilege.create(grant, source), source);
  }

  /** Makes the member that ends last the head of the group. Of two that end together, it is the one added first. */
  private regroup(type: string): void {
    const members = this.privileges.filter((privilege) => privilege.type === type);
    const [first] = members;
    if (!first) {
      this.privilegeMap.delete(type);
      return;
    }
    const head = members.reduce((latest, each) => (each.selfEndTime > latest.selfEndTime ? each : latest), first);
    for (const member of members) member.withPrivileges = [];
    head.withPrivileges = members.filter((member) => member !== head);
    this.privilegeMap.set(type, head);
  }

  /** Removes the privileges that have ended, and waits for the next end. */
  private expire(): void {
    this.deadline.clear();
    const ended = this.privileges.filter((privilege) => TimerMgr.time > privilege.selfEndTime);
    for (const privilege of ended) this.remove(privilege);
    if (ended.length > 0) this.updateModel(PrivilegeMgr.EXPIRES);
    const next = Math.min(...this.privileges.map((privilege) => privilege.selfEndTime));
    // One millisecond later, as a privilege is still valid at its end time.
    if (Number.isFinite(next)) this.deadline.set(next + 1, () => this.expire());
    else App.log.log('特权清空');
  }
}

function isSource(owner: object): owner is PrivilegeSource {
  return 'getPrivileges' in owner;
}

function drop<T>(list: T[], item: T): void {
  const at = list.indexOf(item);
  if (at >= 0) list.splice(at, 1);
}
