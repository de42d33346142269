import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { StringUtil } from '#framework/StringUtil';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { FightChangeScene } from '#ui/fight/FightChangeScene';
import { lateModel } from '../lateModel';
import { AttrSourceType } from './AttrSourceType';
import { AttrType } from './AttrType';
import type { AttrSums, AttrValue } from './AttrValue';
import { CalculateUtils } from './CalculateUtils';

/** Which picture of an attribute is wanted. */
export enum AttrImgKind {
  TIPS = 0,
  VIEW = 1,
  PET_DUNGEON_UNIT = 2,
}

/** Lists the bonuses of a source. */
export type AttrProvider = () => readonly AttrValue[] | undefined;

const UNKNOWN = '未知';

/** Sums the attributes of all features and keeps the player's fight power. */
@SingletonM
export class AttributeMgr {
  declare static readonly ins: AttributeMgr;
  /** The `moduleId` of attributes that every module shares. */
  static readonly COMMON_ATTR_TYPE = AttrType.COMMON;

  private readonly providers: AttrProvider[] = [];
  /** The providers, from the moment when all models have their login data. */
  private _attrEvent: readonly AttrProvider[] = [];
  private _curAttr: (readonly AttrValue[])[] = [];
  private _curObj: AttrSums = {};
  private _oldFight = 0;

  /** Features call this in their contribution's `register`, to list the bonuses of a source. */
  register(source: AttrSourceType, provider: AttrProvider): void {
    if (this.providers[source]) throw new Error(`Two features give the attributes of ${AttrSourceType[source]}`);
    this.providers[source] = provider;
  }

  /** Called when all models have their login data. */
  registerEvent(): void {
    this._attrEvent = this.providers;
    this.check(AttrSourceType.ALL, false);
  }

  /** Call it when the bonuses of a source, or of many, have changed. */
  check(source = AttrSourceType.ALL, showEffect = true): void {
    if (source !== AttrSourceType.ALL && !this._attrEvent[source]) {
      App.log.warn(`AttributeMgr没有注册属性变更事件${AttrSourceType[source]}`);
      return;
    }
    if (source === AttrSourceType.ALL)
      this._attrEvent.forEach((_provider, each) => {
        this.read(each);
      });
    else this.read(source);

    const sums: AttrSums = {};
    for (const list of this._curAttr) if (list) this.mergeFixedValue(sums, list);
    lateModel('EquipModule')?.resetEquipFight();
    this._curObj = sums;
    const player = ModuleMgr.find('PlayerModule');
    this._oldFight = player?.fight ?? 0;
    const fight = CalculateUtils.calculateAttrValue(sums) + this.addFight();
    player?.updateFight(fight);
    const isNews = showEffect && !ModuleMgr.ins.isEntering && fight !== this._oldFight;
    if (isNews) FightChangeScene.showEffectWin(fight, fight - this._oldFight);
  }

  /** Fight power that comes from no attribute. */
  addFight(): number {
    const moves = lateModel('MartialArtsZhaoshiMgr')?.zhaoshiFight() ?? 0;
    return moves + (lateModel('MartialArtsModule')?.addFight() ?? 0);
  }

  /** The fight power before the last change. */
  get oldFight(): number {
    return this._oldFight;
  }

  /** The bonuses of each source. To see what a change would do, copy the list and replace one entry. */
  getBeforeObj(): readonly (readonly AttrValue[])[] {
    return this._curAttr;
  }

  getAllObj(): Readonly<AttrSums> {
    return this._curObj;
  }

  /** The attribute sums of each source, by the source's name. They are read anew. */
  getAllAttr(): Record<string, AttrSums> {
    const sums: Record<string, AttrSums> = {};
    this._attrEvent.forEach((provider, source) => {
      sums[AttrSourceType[source] ?? source] = this.mergeFixedValue({}, provider() ?? []);
    });
    return sums;
  }

  /** The bonuses of all sources except the given ones. They are read anew. */
  exceptTypeAttrs(sources: AttrSourceType | readonly AttrSourceType[]): (readonly AttrValue[])[] {
    const left = [sources].flat();
    const lists: (readonly AttrValue[])[] = [];
    this._attrEvent.forEach((provider, source) => {
      if (!left.includes(source)) lists[source] = provider() ?? [];
    });
    return lists;
  }

  get attack(): number {
    return this.getValue('ATTACK');
  }

  get hp(): number {
    return this.getValue('HP');
  }

  get defense(): number {
    return this.getValue('DEFEND');
  }

  get speed(): number {
    return this.getValue('SPEED');
  }

  get baseAttack(): AttrSums {
    return { ATTACK: this.attack, HP: this.hp, DEFEND: this.defense, SPEED: this.speed };
  }

  getValue(name: string): number {
    return this._curObj[name] ?? 0;
  }

  mergeFixedValue(target: AttrSums, values: readonly AttrValue[]): AttrSums {
    for (const { type, value = 0 } of values) target[type] = (target[type] ?? 0) + value;
    return target;
  }

  /** Adds up the bonuses: one entry for each type, in the order of their first appearance. */
  mergeFixedValues(values: readonly AttrValue[]): AttrValue[] {
    return Object.entries(this.mergeFixedValue({}, values)).map(([type, value]) => ({ type, value }));
  }

  fixedValue2Obj(values: readonly AttrValue[]): AttrSums {
    return Object.fromEntries(values.map(({ type, value }) => [type, value]));
  }

  /** The attribute's name, value and gain as texts. */
  static getAlterTrans(attr: AttrValue | undefined, useWan = false, _unused?: unknown, decimals?: number): string[] {
    if (!attr) return [UNKNOWN, UNKNOWN];
    const row = PlayValuesLO.get(attr.type);
    const isRate = row?.isRate === 1;
    const value = AttributeMgr.toProValueStr(attr.value ?? 0, isRate, useWan, decimals);
    if (!row) return [UNKNOWN, value];
    return [row.proName, value, AttributeMgr.toProValueStr(attr.addValue ?? 0, isRate, useWan, decimals)];
  }

  static toProValueStr(value: number, isRate: boolean, useWan = false, decimals?: number): string {
    if (isRate) {
      const percent = Number((value * 100).toPrecision(5));
      return `${decimals === undefined ? percent : percent.toFixed(decimals)}%`;
    }
    return useWan ? StringUtil.num2Wan(value) : String(Math.floor(value));
  }

  static getProImg(name: string, kind = AttrImgKind.TIPS): string | undefined {
    const row = PlayValuesLO.get(name);
    if (!row) {
      App.tips.toast(`没有${name}属性`);
      return undefined;
    }
    return kind === AttrImgKind.PET_DUNGEON_UNIT ? `unit_${row.proImg}` : row.proImg;
  }

  static getAttrStr(values: readonly AttrValue[]): string[] {
    return values.map((attr) => {
      const [name, value] = AttributeMgr.getAlterTrans(attr);
      return `${name}+${value}`;
    });
  }

  private read(source: AttrSourceType): void {
    this._curAttr[source] = this._attrEvent[source]?.() ?? [];
  }
}
