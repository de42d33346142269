import { buffHandlers } from './buff/buffHandlers';
import { attrBuffs } from './buff/kinds/attrBuffs';
import { damageBuffs } from './buff/kinds/damageBuffs';
import { shieldBuffs } from './buff/kinds/shieldBuffs';
import { specialBuffs } from './buff/kinds/specialBuffs';
import { stateBuffs } from './buff/kinds/stateBuffs';
import { attrEffects as attrSkillEffects } from './effect/kinds/attrEffects';
import { damageEffects } from './effect/kinds/damageEffects';
import { skillEffects } from './effect/SHSkillEffect';
import { attrEffects } from './passive/effects/attrEffects';
import { borrowedSkillEffects } from './passive/effects/borrowedSkillEffects';
import { buffEffects } from './passive/effects/buffEffects';
import { dispelEffects } from './passive/effects/dispelEffects';
import { dodgeEffects } from './passive/effects/dodgeEffects';
import { extraHitEffects } from './passive/effects/extraHitEffects';
import { healingEffects } from './passive/effects/healingEffects';
import { hitEffects } from './passive/effects/hitEffects';
import { mpEffects } from './passive/effects/mpEffects';
import { paidHitEffects } from './passive/effects/paidHitEffects';
import { returnedDamageEffects } from './passive/effects/returnedDamageEffects';
import { skillEffects as skillPassiveEffects } from './passive/effects/skillEffects';
import { conditions } from './passive/kinds/conditions';
import { eventPassives } from './passive/kinds/eventPassives';
import { namedPassives } from './passive/kinds/namedPassives';
import { pairedPassives } from './passive/kinds/pairedPassives';
import { phasePassives } from './passive/kinds/phasePassives';
import { passiveConditions, passiveDefinitions, passiveExecutors } from './passive/passiveLeaves';
import { selectorKinds } from './selector/kinds/index';
import { selectors } from './selector/SHSelector';
import { attrStarts } from './start/kinds/attrStarts';
import { skillChanges } from './start/kinds/skillChanges';
import { timedStarts } from './start/kinds/timedStarts';
import { initEffects } from './start/SHInitHelper';

// Registers all kinds of buffs, passives, effects and selectors by the names that the tables use.

for (const table of [stateBuffs, attrBuffs, shieldBuffs, damageBuffs, specialBuffs]) buffHandlers.add(table);

for (const table of [phasePassives, eventPassives, namedPassives, pairedPassives]) passiveDefinitions.add(table);
passiveConditions.add(conditions);
for (const table of [
  hitEffects,
  paidHitEffects,
  extraHitEffects,
  returnedDamageEffects,
  healingEffects,
  mpEffects,
  buffEffects,
  dispelEffects,
  attrEffects,
  skillPassiveEffects,
  borrowedSkillEffects,
  dodgeEffects,
]) {
  passiveExecutors.add(table);
}

for (const table of [damageEffects, attrSkillEffects]) skillEffects.add(table);
selectors.add(selectorKinds);
for (const table of [skillChanges, attrStarts, timedStarts]) initEffects.add(table);
