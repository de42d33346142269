import './view/MartialArtsSkinView';
