import { SHInitEffectConfigLO } from '#tables/battle/SHInitEffectConfigLO';
import { rows } from '#tables/core/TableWriter';

export default rows(SHInitEffectConfigLO, [
  { id: 'LAST_STAND', initType: 'CAST_BUFF', content: 'LAST_STAND' },
  { id: 'BATTLE_CRY', initType: 'DELAY_BUFF', content: '3000,WARCRY' },
]);
