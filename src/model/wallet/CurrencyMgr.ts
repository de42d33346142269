import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { SocketConnection } from '#net/SocketConnection';
import { RewardItemLO } from '#tables/item/RewardItemLO';
import { SystemConfigValueLO } from '#tables/main/SystemConfigValueLO';
import { UIUtil } from '#ui/UIUtil';
import { OwnedLooks } from '../OwnedLooks';
import type { RewardRecord } from '../reward/RewardRecord';
import { RewardType } from '../reward/RewardType';
import { CurrencyMsg } from './CurrencyMsg';
import { CurrencyType } from './CurrencyType';

const ICON_SIZE = 42;

interface WalletRecord {
  /** Amounts by the currency's name. */
  currencyMap?: Record<string, number>;
}

/** How much was taken of each currency. */
type CurrencyChanges = readonly { type: string; alter: number }[];

/** The player's money. Some currencies can be spent in place of others. */
@SingletonM
export class CurrencyMgr extends Listener {
  declare static readonly ins: CurrencyMgr;

  private amounts: Record<string, number> = {};

  onInit(wallet?: WalletRecord): void {
    CurrencyType.complete(SocketConnection.transfer.findEnum('CurrencyType')?.values ?? []);
    this.amounts = wallet?.currencyMap ?? {};
  }

  writeReward(record: RewardRecord): void {
    if (record.type !== RewardType.CURRENCY.name) return;
    const currency = CurrencyType.getTypeFromOrdinal(record.code);
    if (!currency) return;
    if (currency === CurrencyType.GOLD) App.audio.playEffect('waller_get');
    this.change(currency.name, record.amount);
    this.updateModel(CurrencyMsg.WALL_CHANGE, currency.name);
  }

  /** The amounts taken stand in the record's contents, as one price may be paid with several currencies. */
  writeCost(record: RewardRecord): void {
    const changes = record.contents as CurrencyChanges | undefined;
    if (record.type !== RewardType.CURRENCY.name || !changes?.length) return;
    for (const { type, alter } of changes) this.change(type, alter);
    this.updateModel(CurrencyMsg.WALL_CHANGE);
  }

  /** The amount of this currency alone, without those that can replace it. */
  getMoneyByType(name: string): number {
    OwnedLooks.ins.count++;
    return (Object.hasOwn(this.amounts, name) && this.amounts[name]) || 0;
  }

  getMoneyByTypes(codes: readonly number[] | undefined): number {
    let sum = 0;
    for (const code of codes ?? []) {
      const currency = CurrencyType.getTypeFromOrdinal(code);
      if (currency) sum += this.getMoneyByType(currency.name);
    }
    return sum;
  }

  /** Codes of the currencies that can replace this one. */
  goldTypes(code: number): readonly number[] | undefined {
    return SystemConfigValueLO.CURRENCY_GOLD_TYPES?.get(code);
  }

  /** The amount that the player can pay in this currency, including those that can replace it. */
  deduceNumByType(currency: CurrencyType): number {
    return this.getMoneyByType(currency.name) + this.getMoneyByTypes(this.goldTypes(currency.ordinal));
  }

  deduceNumByCode(code: number): number {
    const currency = CurrencyType.getTypeFromOrdinal(code);
    if (currency) return this.deduceNumByType(currency);
    App.log.warn(`CurrencyMgr: no currency has the code ${code}`);
    return 0;
  }

  get goldAll(): number {
    return this.deduceNumByType(CurrencyType.GOLD);
  }

  get copper(): number {
    return this.getMoneyByType(CurrencyType.COPPER.name);
  }

  get goldLO() {
    return RewardItemLO.get(`CURRENCY_${CurrencyType.GOLD.ordinal}`);
  }

  get copperLO() {
    return RewardItemLO.get(`CURRENCY_${CurrencyType.COPPER.ordinal}`);
  }

  get goldIcon(): string {
    return UIUtil.getIconUrl(this.goldLO?.url ?? '', ICON_SIZE, ICON_SIZE);
  }

  get copperIcon(): string {
    return UIUtil.getIconUrl(this.copperLO?.url ?? '', ICON_SIZE, ICON_SIZE);
  }

  private change(name: string, difference: number): void {
    this.amounts[name] = this.getMoneyByType(name) + difference;
  }
}
