import { SHORT_PHONE } from '../phones';
import { testGallery } from '../testing';

await testGallery(SHORT_PHONE, 1);
