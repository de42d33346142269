import { component } from '#engine/scene/ClassRegistry';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { StringUtil } from '#framework/StringUtil';
import { RewardTypeCode } from '#tables/core/RewardTypeCode';
import { VitalitySettingLO } from '#tables/item/VitalitySettingLO';
import { followOwned } from '../followOwned';
import { CurrencyItemCompH } from './CurrencyItemComp.h';
import { CurrencyShowData } from './CurrencyShowData';

/** A key for `CurrencyShowData`, or any record that names a thing. */
type Shown = string | { type: unknown; code: number };

/** How much the player has of one thing, always up to date, with a button to get more. */
@component('CurrencyItemComp', 'CurrencyBox')
export class CurrencyItemComp extends CurrencyItemCompH {
  data: CurrencyShowData | null = null;
  isVitality = false;
  isShowLimit = false;
  handler: (() => void) | null = null;

  override regView(): void {
    followOwned(this, this.onUpdate);
    this.addClick(this.addBtn, this.onAdd);
  }

  override onHide(): void {
    this.isVitality = this.isShowLimit = false;
  }

  setCurrency(shown: Shown): void {
    this.isVitality = false;
    this.data = dataOf(shown);
    this.refresh();
  }

  /** With `isShowLimit` it also shows the limit up to which points come back. */
  setVitality(shown: Shown, isShowLimit = false): void {
    this.isVitality = true;
    this.isShowLimit = isShowLimit;
    this.data = dataOf(shown);
    this.refreshVitality();
  }

  /** Shows the caller's values and follows no model any more. */
  setCustom(icon: string, amount: number): void {
    this.isVitality = false;
    this.data = null;
    this.unRegView();
    this.currencyImg.skin = icon;
    this.amountTF.text = StringUtil.num2Wan(amount);
  }

  /** Replaces what the add button does. */
  setHandler(handler: (() => void) | null): void {
    this.handler = handler;
  }

  refresh(): void {
    if (this.data) this.show(this.data, StringUtil.num2Wan(this.data.amount));
  }

  refreshVitality(): void {
    const { data } = this;
    if (!data) return;
    const limit = VitalitySettingLO.get(data.code)?.limit ?? 0;
    this.show(data, this.isShowLimit ? `${data.amount}/${limit}` : StringUtil.num2Wan(data.amount));
  }

  private show(data: CurrencyShowData, text: string): void {
    this.currencyImg.skin = data.icon;
    this.amountTF.text = text;
    this.addBtn.visible = PlatformInfo.OpenCharge && data.isAdd;
  }

  private onUpdate(): void {
    if (this.isVitality) this.refreshVitality();
    else this.refresh();
  }

  private onAdd(): void {
    if (this.handler) this.handler();
    else this.data?.openFun();
  }
}

function dataOf(shown: Shown): CurrencyShowData {
  if (typeof shown === 'string') return CurrencyShowData.getData(shown);
  const type = RewardTypeCode[String(shown.type) as keyof typeof RewardTypeCode];
  return CurrencyShowData.getData(`${type}_${shown.code}_false`);
}
