import './MallModule';
import './MallNetCmd';
