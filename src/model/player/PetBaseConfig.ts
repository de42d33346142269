import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { rowClass, rowOf } from '#tables/core/RowClasses';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import './RoleSkinConfig';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    PetBaseConfigLO: PetBaseConfig;
  }
}

const COLORS = ['lv', 'lan', 'zi', 'ju', 'hong'];
const NUMBERS = ['01', '02', '03', '04', '05'];

/** The animations in front of a companion that was just recruited, and those behind it. */
const RECRUIT_EFFECTS: readonly (readonly [up: string[], down: string[]])[] = [
  [['liu_enter_up', 'liu_loop'], []],
  [['lan_enter_up', 'lan_loop'], []],
  [['zi_enter_up', 'zi_loop'], []],
  [['jin_enter_up', 'jin_loop_up'], ['jin_loop_down']],
  [['hong_enter_up', 'hong_loop_up'], ['hong_loop_down']],
];

/** A kind of companion with its pictures. It stands here because rewards and battles show companions, too. */
@rowClass('PetBaseConfigLO')
export class PetBaseConfig extends rowOf(PetBaseConfigLO) {
  get roleSkin() {
    return RoleSkinLO.get(this.model);
  }

  get bodyImg(): string {
    return this.roleSkin?.bodyURL ?? '';
  }

  get cardImg(): string {
    return this.roleSkin?.cardURL ?? '';
  }

  get roundImg(): string {
    return this.roleSkin?.circleIcon ?? '';
  }

  get headImg(): string {
    return this.roleSkin?.squareIcon ?? '';
  }

  get shadow(): string {
    return this.shadowIcon;
  }

  get qualityBg(): string {
    return this.byQuality('img_xk_kpdk_', COLORS);
  }

  get qualityFrame(): string {
    return this.byQuality('img_xk_kpmiaoxian_', COLORS);
  }

  get qualityBottom(): string {
    return this.byQuality('img_xk_kpqk_', COLORS);
  }

  get recruitQualityBg(): string {
    return this.byQuality('img_xkzmkp_', NUMBERS);
  }

  get recruitQualityFrame(): string {
    return this.byQuality('img_xkzmkpk_', NUMBERS);
  }

  /** The same picture for all elements. */
  get elementTypeIcon(): string {
    return 'img_xk_icon_gong';
  }

  getRecruitQualityEffect() {
    return RECRUIT_EFFECTS[this.quality - 1];
  }

  private byQuality(prefix: string, endings: readonly string[]): string {
    const ending = endings[this.quality - 1];
    return ending ? prefix + ending : '';
  }
}
