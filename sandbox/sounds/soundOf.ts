import { numberOf } from '../skeletons/looks';
import { effectSound } from './effects';
import { composeMusic } from './music';

const MUSIC = /^(battle(_\d+)?|zhucheng|.*(bgm|music|yinyue).*|.*_(scene|map))$/;

/** The sound of any name as a WAV file: music that loops, or a short effect. */
export function soundOf(name: string): Uint8Array {
  const lower = name.toLowerCase();
  if (!MUSIC.test(lower)) return effectSound(lower);
  return composeMusic(numberOf(lower), /battle|war|boss|zhan/.test(lower)).toWav(0.14);
}
