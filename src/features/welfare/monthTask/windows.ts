import { windowTable } from '#ui/kit/WindowTable';

export default windowTable('monthTask', () => import('./bundle'), {});
