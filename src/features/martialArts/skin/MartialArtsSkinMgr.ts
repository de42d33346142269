import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import type { AttrValue } from '#model/attribute/AttrValue';
import { offered } from '#model/lateModel';
import { MartialArtsModule } from '../model/MartialArtsModule';

declare module '#model/lateModel' {
  interface Managers {
    MartialArtsSkinMgr: MartialArtsSkinMgr;
  }
}

/** The skins that the player has, and which card wears which. */
@offered('MartialArtsSkinMgr')
@SingletonM
export class MartialArtsSkinMgr extends Listener {
  declare static readonly ins: MartialArtsSkinMgr;

  /** New login data have come. */
  initData(): void {}

  wearSkinId(onlyId: number): number | undefined {
    return MartialArtsModule.ins.loginInfo.wearSkinMap[onlyId];
  }

  activeAttrValues(): readonly AttrValue[] {
    return [];
  }

  hasRedPoint(_baseId: number): boolean {
    return false;
  }

  updateActiveSkin(_skinIds: readonly number[]): void {}

  updateWearSkin(_onlyId: number, _skinId: number): void {}
}
