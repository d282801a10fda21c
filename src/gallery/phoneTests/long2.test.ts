import { LONG_PHONE } from '../phones';
import { testGallery } from '../testing';

await testGallery(LONG_PHONE, 1);
