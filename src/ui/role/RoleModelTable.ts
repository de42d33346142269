import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import { WeaponType } from './WeaponType';

interface RoleFigure {
  skeleton: string;
  /** The id that is sent when the role is created: a row of `PlayerRoleConfigLO`. */
  roleId: number;
  weapon: WeaponType;
  /** The text of a badge that the creation shows for this figure. */
  linkage?: string;
  /** The description in the creation. */
  title: string;
}

interface Offset {
  x: number;
  y: number;
}

const FIGURES: readonly RoleFigure[] = [
  { skeleton: 'role_qiangke_nan', roleId: 1001, weapon: WeaponType.qiang, title: '长枪·破阵' },
  { skeleton: 'role_quanshi_nv', roleId: 1101, weapon: WeaponType.quan, title: '铁拳·伏虎' },
  { skeleton: 'role_jianxia_nan', roleId: 1201, weapon: WeaponType.jian, title: '长剑·听雪' },
  { skeleton: 'role_daoke_nv', roleId: 1202, weapon: WeaponType.dao, title: '快刀·断水' },
  { skeleton: 'role_jianxia_2', roleId: 1301, weapon: WeaponType.jian, title: '双剑·流云' },
  { skeleton: 'role_quanshi_2', roleId: 1302, weapon: WeaponType.quan, title: '柔掌·绵雨' },
];

/** Numbers of the move's skeleton and of the portrait, the standing animation, and offsets of both portraits. */
const LOOKS: readonly [skill: string, stand: string, portrait: string, plain: Offset, selected: Offset][] = [
  ['03', 'idle_changbing2', '01', { x: -5.731, y: 24.622 }, { x: 0, y: 0 }],
  ['01', 'idle_kongshou2', '03', { x: 4.766, y: 26.248 }, { x: 6.041, y: -1.643 }],
  ['02', 'idle_jian2', '04', { x: -6.223, y: 25.537 }, { x: 0, y: 0 }],
  ['04', 'idle_dao2', '02', { x: -9.228, y: 20.291 }, { x: 0, y: 0 }],
  ['01', 'idle_jian2', '05', { x: -1.05, y: 12.246 }, { x: -6.124, y: -11.89 }],
  ['01', 'idle_kongshou2', '06', { x: -5.368, y: 19.031 }, { x: 0, y: -12.773 }],
];

const looksOf = (index: number) => LOOKS[index] ?? LOOKS[1];

/** The figure with this skeleton. Tables may have another one than the creation, which runs before they are loaded. */
function figureOf(skeleton: string): RoleFigure | undefined {
  if (!skeleton) return undefined;
  const publishedOf = (roleId: number) => RoleSkinLO.get(PlayerRoleConfigLO.get(roleId)?.model ?? 0)?.model;
  return FIGURES.find((figure) => figure.skeleton === skeleton || publishedOf(figure.roleId) === skeleton);
}

/** The figures with which a player can begin, by their number from 0 to 5. */
export class RoleModelTable {
  static readonly ROLE_MODEL = FIGURES;

  static hasRole(skeleton: string): boolean {
    return !!figureOf(skeleton);
  }

  static getRoleWeapon(skeleton: string): WeaponType | null {
    return figureOf(skeleton)?.weapon ?? null;
  }

  static getLinkageInfo(index: number): [isShown: boolean, text: string] {
    const text = FIGURES[index]?.linkage ?? '';
    return [text !== '', text];
  }

  /** The skeleton of the move that a figure shows when it is selected. */
  static skillSpineUrl(index: number): string {
    return `fx_cj_tx${looksOf(index)[0]}_skill`;
  }

  static rolePlayerStand(index: number): string {
    return LOOKS[index]?.[1] ?? 'idle_changbing2';
  }

  /** The portraits of a figure: when it isn't selected, and when it is. */
  static getRoleItemShowImgs(index: number): [plain: string, selected: string] {
    const number = looksOf(index)[2];
    return [`img_cj_tx${number}`, `img_cj_xz${number}`];
  }

  static getImgDetailXY(index: number): [plain: Offset, selected: Offset] {
    const [, , , plain, selected] = looksOf(index);
    return [plain, selected];
  }
}
