import { SHSkill } from './SHSkill';

/** All ordinary skills, including those of martial arts and hidden weapons. */
export class SHDefaultSkill extends SHSkill {}
