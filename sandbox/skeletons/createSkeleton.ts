import { loadNames } from '../loadNames';
import { LIVING_ART } from '../tables/martialArts/looks';
import { createBeast } from './beast/beast';
import { monsterLookOf, petLookOf } from './beast/beastLooks';
import { createHair } from './doll/createHair';
import { dollLook } from './doll/dollLook';
import { createEffect } from './effect/createEffect';
import { createLivingArt } from './effect/livingArt';
import { createFighter } from './fighter/fighter';
import { dressedIn, type FighterLook } from './fighter/fighterLook';
import { strangerLook } from './fighter/fighterLooks';
import { FOES } from './fighter/foes';
import { createMeditator } from './fighter/meditation';
import { PEOPLE } from './fighter/people';
import type { WeaponName } from './fighter/stances';
import { numberOf, pickFor } from './looks';
import type { Rig } from './Rig';
import { createCloudCurtain } from './show/cloudCurtain';
import { createShow } from './show/createShow';
import { showOf } from './show/shows';

const named = await loadNames<() => Rig>(new URL('./names/', import.meta.url));

const WEAPONS: readonly (readonly [words: RegExp, weapon: WeaponName])[] = [
  [/kongshou|quan|zhang(?!jie)/, 'kongshou'],
  [/dao/, 'dao'],
  [/changbing|qiang|gun/, 'changbing'],
  [/jian(?!zhu)/, 'jian'],
];

/**
 * Makes the skeleton of any name. A feature's own ones stand in `names/`. Of all others the name tells what they
 * are: a pet, a beast, a fighter, else an effect. The same name always looks the same.
 */
export function createSkeleton(name: string): Rig {
  const lower = name.toLowerCase();
  const known = named.get(lower);
  if (known) return known();
  const hair = /^hair_(front|back)_(\d)/.exec(lower);
  if (hair) return createHair(dollLook(Number(hair[2]) - 1), hair[1] === 'front');
  if (lower.startsWith('doll')) return createFighter(dollLook(0), 'jian', false);
  if (lower === 'meditate') return createMeditator(fighterLookOf('role_jianxia_nan'));
  if (lower === 'zhuanchang_1') return createCloudCurtain();
  const painting = LIVING_ART.get(name);
  if (painting) return createLivingArt(painting);
  const show = showOf(lower);
  if (show) return createShow(show);
  const foe = FOES[lower];
  if (foe) return createFighter(fighterLookOf(name), foe.weapon);
  // Effects may speak of whom they surround.
  if (/^fx_|pinzhi/.test(lower)) return createEffect(lower);
  if (/^pet|pet_|chongwu_\d|lingshou/.test(lower)) return createBeast(petLookOf(name));
  if (/monster|beast|boss|guai|shou_/.test(lower)) return createBeast(monsterLookOf(name));
  if (/role|hero|npc|fighter|partner|xiake|zhujue|juese|player|skin/.test(lower)) {
    const weapon = WEAPONS.find(([words]) => words.test(lower))?.[1];
    return createFighter(fighterLookOf(name), weapon ?? pickFor(name, WEAPONS)[1]);
  }
  return createEffect(lower);
}

/** What the companions wear when their soul has awakened: ivory and gold. */
const SOUL_ROBE = { ...dressedIn('#f6eed8 #c8b080 #d9a530 #b23a2e #ffe08a'), metal: '#ecc866' };

/** Robe, hair and the rest of the fighter of a name. */
export function fighterLookOf(name: string): FighterLook {
  const lower = name.toLowerCase();
  // An immortal's name ends in the colour behind its portrait.
  const known = FOES[lower]?.look ?? PEOPLE[lower.replace(/_(blue|purple|orange|red|gold)$/, '')];
  if (known) return known;
  // The awakened soul of a companion: the same person in another robe.
  const awakened = PEOPLE[lower.replace(/_hun$/, '')];
  if (awakened) return { ...awakened, ...SOUL_ROBE };
  const isLady = /girl|lady|nv|female/.test(lower) || (!/boy|male|nan/.test(lower) && numberOf(name) % 2 === 1);
  return strangerLook(name, isLady);
}
