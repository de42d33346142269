import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { KeptRewardParser } from '#model/reward/KeptRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import type { TableRow } from '#tables/core/TableRow';
import { CultivationMaterialConfigLO } from '#tables/cultivation/CultivationMaterialConfigLO';
import { layerAbove } from '#ui/layers/layerAbove';
import { CultivationModule } from './CultivationModule';
import { MartialArtsCultivateMaterialWin } from './view/MartialArtsCultivateMaterialWin';

type Row = TableRow<typeof CultivationMaterialConfigLO>;

/** A material of latent cultivation. */
@rewardParser(RewardType.CULTIVATION_MATERIAL)
export class CultivationParser extends KeptRewardParser<Row> {
  protected override get keeper() {
    return CultivationModule.ins;
  }

  override get lo(): Row | undefined {
    const row = CultivationMaterialConfigLO.get(this.code);
    if (!row && PlatformInfo.isDebug) App.log.warn(`武学潜修解析器${this.code}找不到表`);
    return row;
  }

  override getShowImg(): string {
    return this.lo?.icon ?? '';
  }

  override getTotalNum(): number {
    return this.lo ? this.keeper.material2Num(this.lo.id) : 0;
  }

  override clickHandler(node: Node): void {
    if (this.lo) MartialArtsCultivateMaterialWin.openOn(layerAbove(node), null, this.lo.id, null);
  }
}
