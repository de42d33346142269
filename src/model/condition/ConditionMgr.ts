import { App } from '#framework/App';
import type { Listener } from '#framework/core/Listener';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { MainUIMgr } from '#framework/MainUIMgr';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { isFunctionOpen } from '../isFunctionOpen';
import type { ConditionParser } from './ConditionParser';
import { conditionParserOf, enterConditions } from './conditionParsers';
import { type EventModels, OpeningWatches } from './OpeningWatches';

export interface ConditionElement {
  /** Name of a `ConditionType`, or of a type that only the client knows. */
  readonly type: string;
  readonly content: string;
}

type Elements = readonly ConditionElement[] | undefined;
type ConditionId = string | number | undefined | null;
/** The columns of a row with conditions: for opening, and for showing. */
type Asked = 'conditions' | 'showConditoins';

const OPEN_SERVER = 'OPEN_SERVER';
const TASK = 'TASK';
/** Not cached, as points can be spent again. */
const NEVER_CACHED = 'INTEGRAL_COUNT';
/** A function with this level stays closed even when conditions are skipped. */
const CLOSED_LEVEL = 999;

/** Tells whether something is open or shown. A condition that was met once stays so until `reset`. */
export class ConditionMgr {
  /** Adds a feature's conditions by their type. Features call it in their contribution's `register`. */
  static readonly register = enterConditions;
  static readonly getConditionParser = conditionParserOf;
  /** The ids of met conditions, as the callers write them, so that no text is made for a look-up. */
  private static readonly passed: Readonly<Record<Asked, Set<string | number>>> = {
    conditions: new Set(),
    showConditoins: new Set(),
  };
  private static readonly descDic = new Map<string, readonly string[]>();
  private static readonly uiWatches = new OpeningWatches();
  private static readonly conWatches = new OpeningWatches();
  /** For developers: unlocks everything except what is never meant to open. */
  static skipCondition = false;

  static reset(): void {
    for (const ids of Object.values(ConditionMgr.passed)) ids.clear();
  }

  /** Whether the condition is met. An empty or unknown id counts as met. `showTips` tells players what is missing. */
  static checkCondition(id: ConditionId, showTips = false, useCache = true): boolean {
    return ConditionMgr.checkRow('conditions', id, showTips, useCache);
  }

  static checkShowCondition(id: ConditionId, showTips = false, useCache = true): boolean {
    return ConditionMgr.checkRow('showConditoins', id, showTips, useCache);
  }

  /** Whether all elements are met, or any of them. An element whose type has no parser ends the test with false. */
  static checkExpressCondition(elements: Elements, showTips = false, anyOf = false): boolean {
    if (!elements) return true;
    for (const element of elements) {
      const parser = ConditionMgr.getConditionParser(element.type);
      if (!parser) return false;
      if (parser.checkCondition(element.content, showTips) === anyOf) return anyOf;
    }
    return !anyOf;
  }

  static checkOneExpressCondition(element: ConditionElement, showTips = false): boolean {
    return ConditionMgr.getConditionParser(element.type)?.checkCondition(element.content, showTips) ?? false;
  }

  /** What the player has, and what the first element asks for. */
  static getConditionValue(id: ConditionId): readonly number[] {
    const first = id ? ConditionSettingLO.get(id)?.conditions?.[0] : undefined;
    return (first && ConditionMgr.getConditionParser(first.type)?.getConditionValue(first.content)) ?? [0, 0];
  }

  static conditionDesc(id: ConditionId, joiner = '', useCache = true): string {
    const key = String(id);
    const known = useCache ? ConditionMgr.descDic.get(key) : undefined;
    if (known) return known.join(joiner);
    const row = id ? ConditionSettingLO.get(key) : undefined;
    if (!row) return '';
    const texts = ConditionMgr.getConditionDesByArr(row.conditions ?? [], row.or);
    const countsTasks = row.conditions?.some(({ type }) => type === TASK);
    const countsDays = ConditionMgr.checkHasOpenDayCondition(row.conditions);
    if (!countsTasks && !countsDays) ConditionMgr.descDic.set(key, texts);
    return texts.join(joiner);
  }

  /** The descriptions of all elements, or only that of the server's age while the server is too young. */
  static getConditionDesByArr(elements: readonly ConditionElement[], anyOf: boolean): string[] {
    const texts: string[] = [];
    for (const { type, content } of elements) {
      const parser = ConditionMgr.getConditionParser(type);
      if (!parser) continue;
      if (type === OPEN_SERVER && !parser.checkCondition(content)) return [parser.getConditionDesc(content)];
      texts.push(parser.getConditionDesc(content));
    }
    return texts.map((text, index) => (index < texts.length - 1 ? text + (anyOf ? '或' : '且') : text));
  }

  static getVieifyDescs(
    elements: readonly ConditionElement[],
    describe?: (parser: ConditionParser, index: number) => string | undefined,
  ): string[] {
    if (!describe) return ConditionMgr.getConditionDesByArr(elements, false);
    const texts: string[] = [];
    for (const [index, { type }] of elements.entries()) {
      const parser = ConditionMgr.getConditionParser(type);
      if (!parser) App.log.warn(`没有找到类型为${type}的条件解析器`);
      const text = parser && describe(parser, index);
      if (text) texts.push(text);
    }
    return texts;
  }

  static checkHasOpenDayCondition(elements: Elements): boolean {
    return elements?.some((element) => element.type === OPEN_SERVER) ?? false;
  }

  static checkConditionByUiId(uiId: string, showTips = false): boolean {
    const row = UiSettingLO.get(uiId);
    return !!row && ConditionMgr.checkCondition(row.conditionID, showTips);
  }

  static checkShowConditionByUiId(uiId: string, showTips = false): boolean {
    const row = UiSettingLO.get(uiId);
    return !!row && ConditionMgr.checkShowCondition(row.conditionID, showTips);
  }

  static getConditionEvenInfo(id: ConditionId): EventModels {
    const row = id ? ConditionSettingLO.get(id) : undefined;
    const events: EventModels = {};
    for (const { type } of [...(row?.showConditoins ?? []), ...(row?.conditions ?? [])]) {
      for (const [event, model] of Object.entries(ConditionMgr.getConditionParser(type)?.getEventInfo() ?? {})) {
        if (!model) continue;
        events[event] ??= new Set();
        events[event].add(model);
      }
    }
    return events;
  }

  /** Calls back when the function is open: at once, or after the event that opens it. */
  static regViewFunByUiSettingId(uiId: string, listener: Listener, callback: () => void): void {
    const isOpen = (): boolean => isFunctionOpen(uiId);
    const row = UiSettingLO.get(uiId);
    if ((MainUIMgr.CLS && isOpen()) || (row && !row.conditionID)) {
      callback.call(listener);
      return;
    }
    if (!row) return;
    const events = ConditionMgr.getConditionEvenInfo(row.conditionID);
    ConditionMgr.uiWatches.add({ id: uiId, listener, callback, events, isOpen });
  }

  /** Calls back after the first event that finds the condition met. */
  static regViewFunByConId(id: ConditionId, listener: Listener, callback: () => void): void {
    if (!id) {
      callback.call(listener);
      return;
    }
    const isOpen = (): boolean => ConditionMgr.checkCondition(id, false);
    const events = ConditionMgr.getConditionEvenInfo(id);
    ConditionMgr.conWatches.add({ id: String(id), listener, callback, events, isOpen });
  }

  static unRegViewUiSettingId(uiId: string, listener: Listener): void {
    ConditionMgr.uiWatches.remove(uiId, listener);
  }

  static unRegViewConId(id: ConditionId, listener: Listener): void {
    if (id) ConditionMgr.conWatches.remove(String(id), listener);
  }

  /** Calls back all listeners whose function is open by now, without waiting for an event. */
  static unRegViewFunByUiSettingAll(): void {
    ConditionMgr.uiWatches.fireAllOpen();
  }

  static unRegViewFunByConIdALL(): void {
    ConditionMgr.conWatches.fireAllOpen();
  }

  private static checkRow(asked: Asked, id: ConditionId, showTips: boolean, useCache: boolean): boolean {
    if (!ModuleMgr.ins.isInit) return false;
    if (!id) return true;
    const passed = ConditionMgr.passed[asked];
    if (useCache && passed.has(id)) return true;
    const row = ConditionSettingLO.get(id);
    const elements = row?.[asked];
    if (!row || !elements?.length) return true;
    const skipped = ConditionMgr.skippedResult(elements);
    if (skipped !== undefined) return skipped;
    const passes = ConditionMgr.checkExpressCondition(elements, showTips && !row.pop, row.or);
    // Only opening depends on present points: what was shown once stays when the points are spent.
    const mayClose = asked === 'conditions' && elements[0]?.type === NEVER_CACHED;
    if (passes && !mayClose) passed.add(id);
    if (!passes && showTips && row.pop) App.tips.toast(row.pop);
    return passes;
  }

  private static skippedResult(elements: readonly ConditionElement[]): boolean | undefined {
    if (!ConditionMgr.skipCondition || !PlatformInfo.isDebug) return undefined;
    const [first] = elements;
    return !(first?.type === 'LEVEL' && Number.parseInt(first.content, 10) >= CLOSED_LEVEL);
  }
}
