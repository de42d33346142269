import type { BaseRewardParser } from '../reward/BaseRewardParser';
import { CostSO } from '../reward/CostSO';

const ICON_SIZE = 40;

/** What a box shows for a currency, an item, points or stamina. All boxes with the same key share one. */
export class CurrencyShowData {
  private static readonly known = new Map<string, CurrencyShowData>();

  /** Whether the box has a button that leads to more. */
  readonly isAdd: boolean;
  private readonly cost: CostSO;

  /** The key is the reward type's number, the code, and "true" for an add button, joined by "_". */
  constructor(key: string) {
    const [type, code, isAdd] = key.split('_');
    this.isAdd = isAdd === 'true';
    this.cost = new CostSO(`${type}_${code}_1`);
  }

  static getData(key: string): CurrencyShowData {
    let data = CurrencyShowData.known.get(key);
    if (!data) {
      data = new CurrencyShowData(key);
      CurrencyShowData.known.set(key, data);
    }
    return data;
  }

  get code(): number {
    return this.cost.code;
  }

  /** How many the player owns. */
  get amount(): number {
    return this.parser?.getTotalNum() ?? 0;
  }

  get icon(): string {
    return this.parser?.getShowImg(ICON_SIZE, ICON_SIZE) ?? '';
  }

  /** Opens the place where to get more. */
  openFun(): void {
    this.parser?.openFun();
  }

  private get parser(): BaseRewardParser | undefined {
    return this.cost.parser;
  }
}
