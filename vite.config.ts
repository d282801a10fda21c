import { defineConfig } from 'vite';

export default defineConfig({
  root: 'src/browser',
  base: './',
  build: { outDir: '../../dist', emptyOutDir: true, target: 'es2022' },
  oxc: { jsx: { runtime: 'automatic', importSource: '#engine', development: false } },
});
