import './tips/MartialArtsCampAttrDetailTips';
import './tips/MartialArtsGoodOrEvilDetailView';
import './view/MartialArtsGoodOrEvilSuccessScene';
