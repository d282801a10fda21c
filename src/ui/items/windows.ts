import { windowTable } from '#ui/kit/WindowTable';

export default windowTable('items', () => import('./bundle'), {});
