import {GalleryPage} from '../../../../native-ui-kit/gallery/GalleryPage';
import {FoundationSamples} from './Foundations';

const samples = {
  foundations: FoundationSamples,
};

export function Gallery() {
  return <GalleryPage samples={samples} />;
}
