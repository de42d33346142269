import './net/BattleNetCmd';
