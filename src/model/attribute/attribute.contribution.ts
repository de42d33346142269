import { FightChangeScene } from '#ui/fight/FightChangeScene';
import { AttributeMgr } from './AttributeMgr';

export function register(): void {
  AttributeMgr.showChange = (fight, difference) => FightChangeScene.showEffectWin(fight, difference);
}
