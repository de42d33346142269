import './view/campPreviews';
import './view/MartialArtsGoodOrEvilSuccessScene';
import './view/MartialArtsGoodOrEvilView';
