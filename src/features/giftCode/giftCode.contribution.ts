import './GiftCodeNetCmd';
import './view/GiftCodeWin';
