import { RoleAnimName } from '#battle/view/figure/RoleAnimName';
import type { Label } from '#engine/text/Label';
import { StringUtil } from '#framework/StringUtil';
import type { AttrSums, AttrValue } from '#model/attribute/AttrValue';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { LookPicture } from '#ui/layout/look';
import type { Place } from '#ui/layout/Piece';
import { backed, image, label, row } from '#ui/layout/pieces';
import type { SpineComponent } from '#ui/spine/SpineComponent';
import { PetLookups } from '../model/PetLookups';

// What the views of companions have in common: a piece for the layout, and the function that fills it.

export const groundShadow = (place: Place) => image('img_shadow', { w: 144, h: 32, ...place });

/** A figure that is there already goes on moving. */
export function showFigure(model: SpineComponent, url: string): void {
  model.visible = !!url;
  if (url === model.spineUrl) return;
  void model.initByUrl(url);
  model.playAni(RoleAnimName.STAND, true);
}

/** `look` is that of the texts where they don't stand on paper. */
export const baseAttrRow = (place: Place = {}, look: Parameters<typeof label>[1] = {}) => {
  const attr = () => label('', { w: 152, ...look });
  return backed(
    row({ gap: 8, w: 560, h: 56, ...place }, { hpTF: attr(), attackTF: attr(), defendTF: attr() }),
    LookPicture.band,
  );
};

export function attrText({ type, value }: AttrValue, joint = ':', format: (value: number) => string = String): string {
  const attr = PlayValuesLO.get(type);
  return `${attr?.proName ?? ''}${joint}${attr?.isRate ? StringUtil.num2Per(value) : format(Math.floor(value))}`;
}

/** Life, attack and defence; what is missing is 0. */
export function baseAttrsOf(sums: AttrSums): AttrValue[] {
  const { HP = '', ATTACK = '', DEFEND = '' } = PetLookups.BASE_TYPES;
  return [HP, ATTACK, DEFEND].map((type) => ({ type, value: sums[type] ?? 0 }));
}

export function showTexts(labels: readonly Label[], texts: readonly string[]): void {
  for (const [index, each] of labels.entries()) each.text = texts[index] ?? '';
}

export function showBaseAttrs(
  view: { hpTF: Label; attackTF: Label; defendTF: Label },
  sums: AttrSums,
  textOf: (attr: AttrValue) => string = (attr) => attrText(attr),
): void {
  showTexts([view.hpTF, view.attackTF, view.defendTF], baseAttrsOf(sums).map(textOf));
}

export const positionTag = (isMain: boolean) => (isMain ? 'img_xk_icon_zhugong' : 'img_xk_icon_xiezhu');
