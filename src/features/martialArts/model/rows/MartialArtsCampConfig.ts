import { rowClass, rowOf } from '#tables/core/RowClasses';
import { MartialArtsCampAttrBaseConfigLO } from '#tables/martialArts/MartialArtsCampAttrBaseConfigLO';
import { MartialArtsCampBaseConfigLO } from '#tables/martialArts/MartialArtsCampBaseConfigLO';
import { MartialArtsCampConfigLO } from '#tables/martialArts/MartialArtsCampConfigLO';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    MartialArtsCampConfigLO: MartialArtsCampConfig;
  }
}

/** A camp, and the names of its pictures and skeletons. */
@rowClass('MartialArtsCampConfigLO')
export class MartialArtsCampConfig extends rowOf(MartialArtsCampConfigLO) {
  get bgSpine(): string {
    return `${this.icon}_jihuo_bj`;
  }

  get upSpine(): string {
    return `${this.icon}_jihuo1`;
  }

  get attrUpSpine(): string {
    return `${this.icon}_jihuo2`;
  }

  get iconMaskIcon(): string {
    return `${this.icon}_mb`;
  }

  get bgIcon(): string {
    return `${this.icon}bg`;
  }

  get nameDiIcon(): string {
    return `${this.icon}_mzbg`;
  }

  get detailSkillBgIcon(): string {
    return `${this.icon}dk01`;
  }

  get detailAttrBgIcon(): string {
    return `${this.icon}dk02`;
  }

  get closeIcon(): string {
    return `${this.icon}gb`;
  }

  get iconDiIcon(): string {
    return `${this.icon}quan`;
  }

  bannerIcon(baseId: number): string {
    return this.nameWithKind('img_zx_banner_', baseId);
  }

  bannerMinIcon(baseId: number): string {
    return this.nameWithKind('img_zx_icon_', baseId);
  }

  bannerSpine(baseId: number): string {
    return this.nameWithKind('banner_', baseId);
  }

  attrIcon(campAttrId: number): string {
    const attribute = MartialArtsCampAttrBaseConfigLO.get(campAttrId);
    return attribute ? `${this.icon}_${attribute.nameIcon}` : '';
  }

  private nameWithKind(prefix: string, baseId: number): string {
    const kind = MartialArtsCampBaseConfigLO.get(baseId);
    return kind ? `${prefix}${kind.nameSpine}_${this.nameSpine}` : '';
  }
}
