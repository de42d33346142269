import './view/MartialArtsGoodOrEvilSuccessScene';
