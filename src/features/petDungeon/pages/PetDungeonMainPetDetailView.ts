import { component } from '#engine/scene/ClassRegistry';
import type { SuperPetVoData } from '#features/superPet/model/SuperPetVoData';
import { PDPetTypeConfigLO } from '#tables/petDungeon/PDPetTypeConfigLO';
import { NamedTextTips } from '#ui/tips/NamedTextTips';

/** What a pet does in the companion dungeon. */
@component('PetDungeonMainPetDetailView')
export class PetDungeonMainPetDetailView extends NamedTextTips {
  setData({ baseId }: SuperPetVoData): void {
    const { addPackSize, desc } = talentOf(baseId);
    this.show(`背包上限：+${addPackSize}`, desc);
  }
}

/** What a kind of pet does in the dungeon; some kinds do nothing. */
export function talentOf(baseId: number): { addPackSize: number; desc: string } {
  const row = PDPetTypeConfigLO.get(baseId);
  return { addPackSize: row?.addPackSize ?? 0, desc: row?.desc || '暂无描述' };
}
