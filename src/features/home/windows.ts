import { windowTable } from '#ui/kit/WindowTable';

export default windowTable('home', () => import('./bundle'), {});
