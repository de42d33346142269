import './DartsModule';
import './DartsNetCmd';
