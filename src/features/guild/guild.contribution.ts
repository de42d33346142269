import './CorpsModule';
import './CorpsNetCmd';
import './members/CorpsOtherInfoWin';
