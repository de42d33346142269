import { component } from '#engine/scene/ClassRegistry';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import type { Id } from '#framework/requests/Commands';
import { lateModel } from '#model/lateModel';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { EquipLevelConfigLO } from '#tables/gear/EquipLevelConfigLO';
import { bind } from '#ui/layout/bind';
import { spine, view } from '#ui/layout/pieces';
import { CurrencyDropItem } from './CurrencyDropItem';
import { DropItem } from './DropItem';
import { flyAway } from './flyAway';

const LEAST_GLOWING_QUALITY = 3;
const BURST_MS = 100;

/** A piece of gear. It stays on the ground until the player wears or dismantles it. */
@component('EquipDropItem')
export class EquipDropItem extends bind(DropItem, {
  baozhaSpine: spine('fx_baozha', { x: 0, y: 24 }),
  dropReward: view(() => CurrencyDropItem, { x: 0, y: 20 }),
}) {
  private equipId = '';
  /** Called with true if the piece is dismantled. Null while it isn't waiting. */
  private decide: ((isDecompose: boolean) => void) | null = null;

  override regView(): void {
    const gear = lateModel('EquipModule');
    if (!gear) return;
    this.regViewFun(gear, 'EQUIP_DROP_DECOMPOSE_FINISH', this.onDecomposed);
    this.regViewFun(gear, ['WEAR_EQUIP_CHANGE', 'REPLACE_EQUIP_CHANGE'], this.onWorn);
  }

  async play(parser: BaseRewardParser): Promise<void> {
    const { reward } = parser;
    const manager = lateModel('EquipAutoOperateMgr');
    this.equipId = `${reward?.contents?.id}`;
    // Created first, as the decision can come while the piece is still in the air.
    const decision = new Promise<boolean>((resolve) => {
      this.decide = resolve;
    });
    this.dropReward.hide();
    this.baozhaSpine.visible = false;
    await this.throwOut(parser, parser.quality >= LEAST_GLOWING_QUALITY);
    void manager?.autoOperate();
    if (manager && reward && (await decision)) await this.burst(reward);
    this.decide = null;
  }

  private onDecomposed(_type: string, news: (readonly Id[])[] = []): void {
    if (this.isNamedIn(news)) this.decide?.(true);
  }

  private onWorn(_type: string, news: (readonly Id[])[] = []): void {
    if (this.isNamedIn(news)) this.decide?.(false);
  }

  private isNamedIn(news: (readonly Id[])[]): boolean {
    return news.flat().some((id) => `${id}` === this.equipId);
  }

  private async burst({ contents, meta }: RewardRecord): Promise<void> {
    this.baozhaSpine.visible = true;
    this.baozhaSpine.playAni('animation');
    this.iconImg.visible = this.haloImg.visible = this.glowImg.visible = false;
    const material = EquipLevelConfigLO.get(contents.equipLv)?.decomposeReward?.item1st?.parser;
    await TimeWaitFor.WaitForMS(BURST_MS);
    if (!material) return;
    const { dropReward } = this;
    dropReward.visible = true;
    await dropReward.play(material.getShowImg(40, 40));
    const { type, code, amount } = material;
    const flight = flyAway({ type, code, amount, meta }, dropReward.imgs);
    dropReward.hide();
    await flight;
  }
}
