import './GmNetCmd';
