import './view/campPreviews';
import './view/MartialArtsGoodOrEvilSuccessScene';
