// the gallery of the UI kit exists in the browser only
const isGallery = new URLSearchParams(location.search).has('gallery');

export const Root = isGallery ? require('@/components/gallery/Gallery').Gallery : require('./App').App;
