// Every formula of the game is code of the build; the tables only name them.
import './battleFormulas';
import './fightFormulas';
import './kingBattleFormulas';
import './superPetFormulas';
