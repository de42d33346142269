import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { ServerClass } from '#framework/ServerClass';
import { lateView } from '../openView';
import type { RewardListButtons } from '../rewardShow/RewardListScene';
import type { BaseRewardParser } from './BaseRewardParser';
import type { CostAndReward, RewardRecord } from './RewardRecord';
import { RewardType } from './RewardType';
import { RewardWriteMode } from './RewardWriteMode';
import { type RewardParserClass, rewardParserOf } from './rewardParsers';

export type RewardRecords = RewardRecord | readonly RewardRecord[] | CostAndReward;

export interface RewardShowOptions {
  /** Called when the display is over, or at once if there is nothing to show. */
  onPopRemoveHandler?: () => void;
  /** Rewards that the window leaves out: type names, codes as text, or display names. */
  types?: readonly string[];
  /** The window's two buttons. */
  btnData?: RewardListButtons;
  /** Replaces the template of the toast line. */
  customPopTemplate?: string;
  /** Opens over the present pop-up instead of after it. */
  forceShow?: boolean;
}

/** Knows the parser of every reward type. Writes records into their models and shows them to the player. */
@SingletonM
export class RewardModel {
  declare static readonly ins: RewardModel;
  static readonly DEFAULT_POP_TEMPLATE = '<color={color}>{name}</color> {sign}{amount}';

  /** Writes a reward of the server into the model that keeps its type. */
  inPack(record: RewardRecord): void {
    this.write(record, false);
  }

  outPack(record: RewardRecord): void {
    this.write(record, true);
  }

  /** Shows rewards. They have been written into their models already. */
  writeIn(records: RewardRecords | undefined, mode = RewardWriteMode.POP, options: RewardShowOptions = {}): void {
    const parsers = records && this.transformRewardsType(records);
    if (!parsers?.length) {
      options.onPopRemoveHandler?.();
      return;
    }
    if (mode === RewardWriteMode.TIPS) {
      this.showWindow(parsers, options);
      return;
    }
    if (mode === RewardWriteMode.POP) {
      for (const line of this.outputAllDesc(parsers, options.customPopTemplate)) App.tips.toast(line);
    }
    this.recoverAll(parsers);
    if (mode === RewardWriteMode.POP) options.onPopRemoveHandler?.();
  }

  /** For rewards that no window shows: celebrates those that the reward window would celebrate. */
  celebrate(records: RewardRecords): void {
    const parsers = this.transformRewardsType(records) ?? [];
    for (const parser of parsers) parser.celebrate(() => {});
    this.recoverAll(parsers);
  }

  /**
   * The parsers for a view, which has to give them back. A record is a reward if it has the key `mail` or the server's
   * class for rewards, otherwise a cost.
   */
  transformRewardsType(records: RewardRecords): BaseRewardParser[] | undefined {
    if (Array.isArray(records)) {
      const list = records as readonly RewardRecord[];
      return list[0] ? this.getClientParserList(list, !isReward(list[0])) : undefined;
    }
    // A server may leave out an empty list of costs or rewards.
    if (!('type' in records)) return this.getClientParserList((records as CostAndReward).rewards, false);
    const record = records as RewardRecord;
    const parser = this.getClientParser(record, !isReward(record));
    return parser && [parser];
  }

  getClientParserList(records: readonly RewardRecord[] | undefined, asCost = false): BaseRewardParser[] | undefined {
    if (!records?.length) return undefined;
    const parsers: BaseRewardParser[] = [];
    for (const record of records) {
      const parser = this.getClientParser(record, asCost);
      if (parser) parsers.push(parser);
    }
    return parsers;
  }

  getClientParser(record: RewardRecord, asCost = false): BaseRewardParser | undefined {
    const cls = this.getParserCls(record.type);
    if (!cls) return undefined;
    const parser = App.pool.get(cls);
    // A server may leave out a code of 0, such as that of copper.
    parser[asCost ? 'cost' : 'reward'] = record.code === undefined ? { ...record, code: 0 } : record;
    return parser;
  }

  getParserCls(typeName: string): RewardParserClass | undefined {
    const cls = rewardParserOf(String(typeName));
    if (!cls) App.log.warn(`无法找到对应的解析器，使用默认的奖励解析器:${typeName}`);
    return cls;
  }

  /** The toast lines for rewards. Costs have none. */
  outputAllDesc(parsers: readonly BaseRewardParser[], template = RewardModel.DEFAULT_POP_TEMPLATE): string[] {
    return parsers.filter((parser) => !parser.cost).map((parser) => parser.getDescByTemplate(template));
  }

  /** Adds up the amounts. Types stand in the order of their first record, codes of a type by number. */
  mergeReward(records: readonly RewardRecord[]): RewardRecord[] {
    const byType = new Map<string, Map<number, number>>();
    for (const { type, code = 0, amount } of records) {
      let byCode = byType.get(String(type));
      if (!byCode) {
        byCode = new Map();
        byType.set(String(type), byCode);
      }
      byCode.set(Number(code), (byCode.get(Number(code)) ?? 0) + amount);
    }
    return [...byType].flatMap(([type, byCode]) =>
      [...byCode].sort(([a], [b]) => a - b).map(([code, amount]) => ({ type, code, amount })),
    );
  }

  /** The module that produced the reward; -1 without a source. */
  getModuleIdBySource(source: string | undefined): number {
    return source ? Number(source.split('-')[0]) : -1;
  }

  /** The command that produced the reward; -1 without a source. */
  getInterfaceIdBySource(source: string | undefined): number {
    return source ? Number(source.split('-')[1]) : -1;
  }

  private write(record: RewardRecord, asCost: boolean): void {
    // A server may leave out an amount of 0, which the models would count with.
    const parser = this.getClientParser(record.amount === undefined ? { ...record, amount: 0 } : record, asCost);
    if (!parser) return;
    parser.isServer = true;
    try {
      parser.write();
    } finally {
      App.pool.recover(parser);
    }
  }

  private showWindow(parsers: BaseRewardParser[], options: RewardShowOptions): void {
    const { types, onPopRemoveHandler, forceShow, btnData } = options;
    const shown = parsers.filter(
      (parser) =>
        parser.type !== RewardType.EXP.name &&
        !types?.some((left) => left === parser.type || left === String(parser.code) || left === parser.getName()),
    );
    const onClose = (): void => {
      this.recoverAll(parsers);
      onPopRemoveHandler?.();
    };
    // Found by name, as the window itself imports this class.
    const window = shown.length > 0 ? lateView('RewardListScene') : undefined;
    if (window) window.openTips(shown, { onClose, isForced: forceShow, buttons: btnData });
    else onClose();
  }

  private recoverAll(parsers: readonly BaseRewardParser[]): void {
    for (const parser of parsers) App.pool.recover(parser);
  }
}

function isReward(record: RewardRecord & { readonly _cls_?: string }): boolean {
  return Object.hasOwn(record, 'mail') || record._cls_ === ServerClass.REWARD;
}
