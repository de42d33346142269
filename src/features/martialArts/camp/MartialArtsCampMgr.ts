import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import type { UpStarCostParam } from '../records';

/** The camps of all cards. */
@SingletonM
export class MartialArtsCampMgr extends Listener {
  declare static readonly ins: MartialArtsCampMgr;

  updateCampAttrActive(_onlyId: number, _campAttrId: number, _costIds: UpStarCostParam[][]): void {}

  updateCampChoose(_onlyId: number, _campId: number): void {}

  updateCampLevelUp(_onlyId: number): void {}

  updateCampReset(_onlyId: number): void {}
}
