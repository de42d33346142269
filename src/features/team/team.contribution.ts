import './TeamNetCmd';
