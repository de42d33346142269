import { ui } from '#sandbox/functions/ui';
import { VEIN_LEVEL } from './veins';

export default [ui('VEIN', '经脉', { emblem: 'meditation', level: VEIN_LEVEL, box: 'CULTIVATE_ENTER', unlock: true })];
