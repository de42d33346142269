import { SingletonM } from '#framework/decorators';
import type { AttrValue } from '#model/attribute/AttrValue';
import { offered } from '#model/lateModel';
import { MartialArtsModule } from '../model/MartialArtsModule';
import type { SkillMap } from '../model/skillMaps';

declare module '#model/lateModel' {
  interface Managers {
    MartialArtsHandBookMgr: MartialArtsHandBookMgr;
  }
}

/** The handbook, and the gallery, mastery and resonance that grow with it. */
@offered('MartialArtsHandBookMgr')
@SingletonM
export class MartialArtsHandBookMgr {
  declare static readonly ins: MartialArtsHandBookMgr;

  /** New login data have come. */
  initData(): void {}

  handbookStar(baseId: number): number {
    return MartialArtsModule.ins.loginInfo.handbooks[baseId] ?? 0;
  }

  handBookState(_baseId: number): number {
    return -1;
  }

  handbookTotalRed(): boolean {
    return false;
  }

  handbookAttrs(): readonly AttrValue[] {
    return [];
  }

  masteryTotalAttrs(): readonly AttrValue[] {
    return [];
  }

  masteryTotalSkillMap(): SkillMap {
    return new Map();
  }

  resonanceAttrs(): readonly AttrValue[] {
    return [];
  }

  resonancTotalSkillMap(): SkillMap {
    return new Map();
  }

  showResonanceLo(): { readonly type: string; readonly name: string } | undefined {
    return undefined;
  }

  clearData(): void {}

  masteryResetData(_type: string): void {}

  resonanceResetData(): void {}
}
