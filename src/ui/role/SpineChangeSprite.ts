import { JsonAsset } from '#engine/assets/JsonAsset';
import { Material } from '#engine/assets/Material';
import { Texture2D } from '#engine/assets/Texture2D';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { SkeletonData } from '#engine/spine/SkeletonData';
import { App } from '#framework/App';
import { oneOf } from '#framework/core/numbers';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import { ZhiWawaSkinConfigLO } from '#tables/player/ZhiWawaSkinConfigLO';
import { SpineComponent } from '../spine/SpineComponent';
import type { PaperDoll, PartTable } from './PaperDoll';
import { WeaponType } from './WeaponType';

/** The three layers of the head, which always belong together. */
const HEAD_PARTS = ['b_tou', 'c_tou', 'z_tou'] as const;
const WEAPON_PARTS = ['w_changbing', 'w_dao', 'w_jian'] as const;
/** The bone to which the hair is attached. */
const HEAD_BONE = 'tou';

/** The suffix of animations for each weapon. */
const STYLES: Record<WeaponType, string> = {
  [WeaponType.quan]: 'kongshou',
  [WeaponType.dao]: 'dao',
  [WeaponType.jian]: 'jian',
  [WeaponType.gun]: 'changbing',
  [WeaponType.qiang]: 'changbing',
};

interface DollFiles {
  mat: Material;
  uv: JsonAsset;
  skin: Texture2D;
}

/** Copies of each material, by the parts that they show. */
const clones = new WeakMap<Material, Map<string, Material>>();

/**
 * Dresses the figure on its node: one skeleton whose head and weapons come from a shared texture, with hair in front of
 * and behind it. It can also show a plain figure.
 */
@component('SpineChangeSprite')
export class SpineChangeSprite extends Component {
  /** The hair in front and the hair behind. Both are in the layout of the figure. */
  faxing_Q: SpineComponent | null = null;
  faxing_H: SpineComponent | null = null;
  tou_name = '';
  w_dao_name = '';
  w_jian_name = '';
  w_changbing_name = '';

  private doll: PaperDoll | null = null;
  private files: DollFiles | null = null;

  static GetMaterial(source: Material, key: string): Material | null {
    return clones.get(source)?.get(key) ?? null;
  }

  static CreateMaterial(source: Material, key: string): Material {
    const material = source.copy();
    let known = clones.get(source);
    if (!known) {
      known = new Map();
      clones.set(source, known);
    }
    known.set(key, material);
    return material;
  }

  /** The path of a bone from the root. */
  static GetBoneFullName(data: SkeletonData | null, bone: string): string {
    if (!data) return '';
    const names: string[] = [];
    for (let at = data.findBone(bone); at >= 0; at = data.bones[at]?.parent ?? -1) {
      names.unshift(data.bones[at]?.name || '<Unamed>');
    }
    return names.join('/');
  }

  /** Whether a paper doll is shown. */
  get isZhiWawa(): boolean {
    return this.doll !== null;
  }

  /** Whether all of the doll's parts are loaded. */
  get isInitEnd(): boolean {
    return !!(this.files && this.tou_name && this.w_dao_name && this.w_jian_name && this.w_changbing_name);
  }

  get zhiwawaWuqi(): WeaponType {
    return this.doll?.wuqi ?? WeaponType.dao;
  }

  getZhiwawaIdleActionName(weapon?: WeaponType): string {
    return `idle_${this.styleOf(weapon)}`;
  }

  getZhiwawaRunActionName(weapon?: WeaponType): string {
    return `run_${this.styleOf(weapon)}`;
  }

  /** Whether this figure is shown already. */
  compare(value: string | PaperDoll): boolean {
    const shown = this.spine?.spineUrl;
    return typeof value === 'string' ? !this.doll && shown === value : this.isZhiWawa && shown === value.spine;
  }

  /** Shows a figure by the name of its skeleton, or a doll by its record. The last request counts. */
  async load(value: string | PaperDoll | null | undefined): Promise<void> {
    if (!value || this.compare(value)) return;
    if (typeof value === 'string') {
      this.clearZhiWawa();
      void this.spine?.initByUrl(value);
    } else if (value.mat && value.uv && value.spine) {
      await this.loadDoll(value);
    }
  }

  /** Applies the present parts. */
  Refresh(): void {
    const { files, spine } = this;
    if (!files || !spine || !this.isInitEnd) return;
    const key = [files.skin.name, this.tou_name, this.w_dao_name, this.w_jian_name, this.w_changbing_name].join('_');
    spine.customMaterial = SpineChangeSprite.GetMaterial(files.mat, key) ?? this.createMaterial(files, key);
  }

  /** Attaches the hair that belongs to a head. A head without a row has none. */
  addFaXing(head: string): void {
    const { spine, faxing_Q: front, faxing_H: back } = this;
    if (!spine) return;
    spine.onSyncAttachedNodeFunc = null;
    const row = ZhiWawaSkinConfigLO.get(head);
    const hasFront = showHair(front, row?.spineQ);
    const hasBack = showHair(back, row?.spineH);
    if (!front || (!hasFront && !hasBack)) return;
    // The bone of the head moves the front hair, and the back hair follows that.
    spine.sockets = [{ path: SpineChangeSprite.GetBoneFullName(spine.skeletonData, HEAD_BONE), target: front.node }];
    spine.onSyncAttachedNodeFunc = () => {
      back?.pos(front.x, front.y);
      if (back) back.angle = front.angle;
    };
  }

  clearZhiWawa(): void {
    const { spine, faxing_Q, faxing_H } = this;
    if (!this.doll) return;
    this.doll = null;
    this.releaseFiles();
    for (const hair of [faxing_Q, faxing_H]) {
      if (!hair) continue;
      hair.visible = false;
      hair.clear();
    }
    if (!spine) return;
    spine.customMaterial = null;
    spine.onSyncAttachedNodeFunc = null;
    spine.sockets = [];
  }

  override onLoad(): void {
    this.Refresh();
  }

  override onNXDestroy(): void {
    this.releaseFiles();
  }

  private get spine(): SpineComponent | null {
    const spine = this.getComponent(SpineComponent);
    if (!spine) App.log.warn('SpineChangeSprite: spine is null!');
    return spine;
  }

  private styleOf(weapon: WeaponType | undefined): string {
    return (weapon === undefined ? undefined : STYLES[weapon]) ?? STYLES[this.zhiwawaWuqi] ?? STYLES[WeaponType.dao];
  }

  private async loadDoll(doll: PaperDoll): Promise<void> {
    const isWanted = () => this.isValid && this.doll === doll;
    this.doll = doll;
    await this.spine?.initByUrl(doll.spine);
    const mat = await App.loader.loadPatiently(doll.mat, Material, isWanted);
    const uv = await App.loader.loadPatiently(doll.uv, JsonAsset, isWanted);
    const skin = await App.loader.loadPatiently(doll.skin, Texture2D, isWanted);
    if (isWanted() && !this.spine?.isReady) {
      // A bad line may have kept the skeleton away, too.
      await App.loader.loadPatiently(doll.spine, SkeletonData, isWanted);
      await this.spine?.initByUrl(doll.spine);
    }
    // If another figure was requested meanwhile, that call dresses it.
    if (this.doll !== doll) return;
    if (!this.isValid || !this.spine?.isReady) {
      App.log.warn(`纸娃娃已销毁:${doll.spine}`);
      return;
    }
    if (!mat || !uv || !skin) return;
    this.releaseFiles();
    this.files = { mat: mat.imlp(), uv: uv.imlp(), skin: skin.imlp() };
    this.chooseParts(this.files.uv.json as PartTable, doll.touName);
    this.addFaXing(this.tou_name);
    this.Refresh();
  }

  private chooseParts(table: PartTable, head: string): void {
    this.tou_name = head;
    if (HEAD_PARTS.some((part) => !table[part]?.[head])) {
      App.log.warn('SpineChangeModel: UV找不到对应的头');
      this.tou_name = Object.keys(table.b_tou ?? {})[0] ?? '';
    }
    for (const part of WEAPON_PARTS) {
      const variants = Object.keys(table[part] ?? {});
      if (variants.length === 0) App.log.warn(`SpineChangeModel: ${part} length is 0!`);
      this[`${part}_name`] = oneOf(variants) ?? '';
    }
  }

  private createMaterial(files: DollFiles, key: string): Material {
    const material = SpineChangeSprite.CreateMaterial(files.mat, key);
    const table = files.uv.json as PartTable;
    material.setProperty('_Skin', files.skin);
    for (const part of HEAD_PARTS) this.shiftPart(material, table, part, this.tou_name);
    for (const part of WEAPON_PARTS) this.shiftPart(material, table, part, this[`${part}_name`]);
    return material;
  }

  private shiftPart(material: Material, table: PartTable, part: string, variant: string): void {
    const shift = table[part]?.[variant];
    if (shift) material.setProperty(`use_${part}_index`, shift);
    else App.log.warn(`SpineChangeModel: GetTextureInfo is null! key = ${part}, index = ${variant}`);
  }

  private releaseFiles(): void {
    const { files } = this;
    this.files = null;
    if (files) for (const file of [files.mat, files.uv, files.skin]) App.loader.releaseAsset(file);
  }
}

/** Shows the hair with this name. If there is none, hides it and returns false. */
function showHair(hair: SpineComponent | null, name: string | undefined): boolean {
  if (!hair) return false;
  const isThere = !!name && LoaderConfig.hasAsset(name, SkeletonData);
  hair.visible = isThere;
  if (isThere) void hair.initByUrl(name);
  return isThere;
}
