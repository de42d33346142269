import './SavageWildModule';
import './SavageWildNetCmd';
