import './SiegeBattleModule';
import './SiegeBattleNetCmd';
