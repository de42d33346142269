import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import type { BaseRewardParser } from '../../reward/BaseRewardParser';
import { BagModule } from '../BagModule';
import { ItemNetCmd } from '../ItemNetCmd';
import { ItemUseType } from '../ItemType';
import { BackpackBatchUseWin, type BatchOptions } from './BackpackBatchUseWin';

const OPEN_ALL = {
  title: '批量使用',
  desc: '随机宝箱单次最多开启10种，每种数量上限100个',
  subTitle: '使用预览',
};
const COMPOSE_ALL = {
  title: '批量合成',
  desc: '批量合成所有可合成的功法碎片和道具碎片',
  subTitle: '合成预览',
};

/** Opens every chest, or composes everything possible, after showing the player what this uses up. */
@SingletonM
export class BackpackBatchHelper {
  declare static readonly ins: BackpackBatchHelper;

  async openMultiChest(): Promise<void> {
    const chests = BagModule.ins.getItemsByType(ItemUseType.BOX);
    const parsers = chests.flatMap((chest) => chest.parser ?? []);
    const boxes = chests.map(({ id, amount }) => ({ itemId: id, num: amount }));
    await offer(parsers, OPEN_ALL, () => ItemNetCmd.ins.onKeyOpenBox(boxes));
  }

  async combineMultiFragments(): Promise<void> {
    const works: { synthesisId: number; num: number }[] = [];
    const parsers: BaseRewardParser[] = [];
    for (const item of BagModule.ins.itemsMap.getValues()) {
      const row = item.composeLO;
      const needed = row?.costItems?.item1st?.amount ?? 0;
      const times = needed > 0 ? Math.floor(item.amount / needed) : 0;
      if (!row || times === 0) continue;
      works.push({ synthesisId: row.id, num: times });
      const parser = item.getRwPaser(item.baseId, needed * times);
      if (parser) parsers.push(parser);
    }
    await offer(parsers, COMPOSE_ALL, () => ItemNetCmd.ins.onKeySynthesis(works));
    for (const parser of parsers) App.pool.recover(parser);
  }
}

/** Sends the request at each press of the preview's button. After a failure the preview is still open for a retry. */
async function offer(parsers: BaseRewardParser[], options: BatchOptions, send: () => Promise<unknown>): Promise<void> {
  while (await BackpackBatchUseWin.openUI(parsers, options)) void send().then(() => BackpackBatchUseWin.closeUI());
}
