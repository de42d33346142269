import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { storedJson } from '#model/clientData/storedJson';
import type { AuctionGoodsVo } from './AuctionGoodsVo';

/** The things that the player watches at one type of auction. A mark is on the thing, so on all goods of it. */
export class AuctionAttention {
  private marked: Set<number> | undefined;

  constructor(private readonly type: string) {}

  has(goods: AuctionGoodsVo): boolean {
    const code = goods.getReward()?.code;
    return code !== undefined && this.codes.has(code);
  }

  add(goods: AuctionGoodsVo): void {
    const code = goods.getReward()?.code;
    if (code !== undefined) this.codes.add(code);
  }

  remove(goods: AuctionGoodsVo): void {
    const code = goods.getReward()?.code;
    if (code !== undefined) this.codes.delete(code);
  }

  save(): void {
    ClientDataModule.ins.setValue(this.type, JSON.stringify([...this.codes]));
  }

  private get codes(): Set<number> {
    this.marked ??= new Set(codesIn(storedJson(this.type)));
    return this.marked;
  }
}

function codesIn(stored: unknown): number[] {
  return Array.isArray(stored) ? stored.filter((code) => typeof code === 'number') : [];
}
