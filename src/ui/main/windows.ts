import { windowTable } from '#ui/kit/WindowTable';

export default windowTable('main', () => import('./bundle'), {});
