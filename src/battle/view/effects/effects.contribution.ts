import { LoginLoads } from '#login/flow/LoginLoads';
import { BattleConfigLoader } from './BattleConfigLoader';

export function register(): void {
  LoginLoads.add('must', 'skill editor', BattleConfigLoader.load);
}
