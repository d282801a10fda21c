import { windowTable } from '#ui/kit/WindowTable';

export default windowTable('login', () => import('./bundle'), {});
