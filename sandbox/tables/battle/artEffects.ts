import { type ArtElement, MARTIAL_ARTS, type MartialArt } from '../martialArts/martialArts';

/**
 * What the skill of a sample martial art does beside its damage, and the words that tell the player. Each hit of the
 * skill rolls anew.
 */
export interface ArtEffect {
  type: string;
  content: string;
  /** Acts on the caster, not on whom the skill strikes. */
  isOwn?: boolean;
  desc: string;
}

/** By the id of the martial art. The buffs stand in the table of buffs. */
const OWN_EFFECTS: Readonly<Record<number, ArtEffect>> = {
  1: { type: 'CAST_BUFF', content: '0.6,BLEED', desc: '每次命中有60%几率使目标流血6秒，最多叠加3层。' },
  4: { type: 'CAST_BUFF', content: '0.5,BREACH', desc: '每次命中有50%几率使目标防御降低30%，持续6秒。' },
  5: { type: 'CAST_BUFF', content: '0.8,POISON', desc: '每次命中有80%几率使目标中毒5秒，最多叠加3层。' },
  6: { type: 'CAST_BUFF', content: '1,FROST', desc: '使目标受寒，受寒3次时寒气迸发，冻结2秒。' },
  7: { type: 'CAST_BUFF', content: '1,BURN', desc: '点燃目标，4秒后灼烧，层数越多伤害越高。' },
  8: { type: 'CLEAR_USEFUL_BUFF', content: '', desc: '驱散目标的增益。' },
  11: { type: 'CAST_BUFF', content: '1,SWIFT', isOwn: true, desc: '出手速度提高30%，持续5秒。' },
  12: { type: 'CAST_BUFF', content: '1,STILL_WATER', isOwn: true, desc: '获得10%生命上限的护盾，持续8秒。' },
};

const buff = (content: string, desc: string, isOwn = false): ArtEffect => ({ type: 'CAST_BUFF', content, isOwn, desc });

const BY_ELEMENT: Readonly<Record<ArtElement, ArtEffect>> = {
  fire: buff('1,BURN', '点燃目标，4秒后灼烧，层数越多伤害越高。'),
  ice: buff('1,FROST', '使目标受寒，受寒3次时寒气迸发，冻结2秒。'),
  water: buff('1,STILL_WATER', '获得10%生命上限的护盾，持续8秒。', true),
  wind: buff('1,SWIFT', '出手速度提高30%，持续5秒。', true),
  earth: buff('0.5,BREACH', '每次命中有50%几率使目标防御降低30%，持续6秒。'),
  thunder: buff('0.35,STUN', '每次命中有35%几率使目标眩晕1.5秒。'),
  poison: buff('1,POISON', '使目标中毒5秒，最多叠加3层。'),
  light: buff('1,WARCRY', '攻击提高20%，持续8秒。', true),
  dark: buff('0.8,BLEED', '每次命中有80%几率使目标流血6秒，最多叠加3层。'),
};

/** The other arts of four stars and more do what their element does; one that assists strengthens its user. */
function usualEffect({ star, type, element }: MartialArt): ArtEffect | undefined {
  if (star < 4) return undefined;
  if (type === 'QING_GONG') return BY_ELEMENT.wind;
  if (type === 'XIN_FA') return element === 'fire' ? BY_ELEMENT.light : BY_ELEMENT.water;
  return BY_ELEMENT[element];
}

export const ART_EFFECTS: Readonly<Record<number, ArtEffect>> = Object.fromEntries(
  MARTIAL_ARTS.flatMap((art) => {
    const effect = OWN_EFFECTS[art.id] ?? usualEffect(art);
    return effect ? [[art.id, effect]] : [];
  }),
);
