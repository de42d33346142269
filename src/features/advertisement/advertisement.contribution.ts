import './AdvertisementModule';
