import './SiegeBattleNetCmd';
