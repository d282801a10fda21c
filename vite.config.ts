import { resolve } from 'node:path';
import { defineConfig } from 'vite';
import { configTable } from './content/compiler/vitePlugin.mjs';
import { oxc } from './scripts/lib/jsx.mjs';
import { latePhysics } from './scripts/lib/latePhysics.mjs';
import { shippedFiles } from './scripts/lib/manifest.mjs';

const pages = [resolve('src/browser/index.html'), resolve('src/browser/gallery.html')];

export default defineConfig({
  root: 'src/browser',
  base: './',
  plugins: [shippedFiles(), configTable(), latePhysics()],
  build: {
    outDir: '../../dist',
    emptyOutDir: true,
    target: 'es2022',
    // Log lines name the class that failed.
    rolldownOptions: {
      input: pages,
      output: { keepNames: true, minify: { mangle: { keepNames: { class: true, function: false } } } },
    },
  },
  oxc,
});
