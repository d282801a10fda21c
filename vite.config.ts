import { defineConfig } from 'vite';
import { configTable } from './content/compiler/vitePlugin.mjs';
import { shippedFiles } from './scripts/lib/manifest.mjs';

const pages = ['src/browser/index.html', 'src/browser/gallery.html'];

const game = { target: 'http://127.0.0.1:8080' };

export default defineConfig({
  root: 'src/browser',
  base: './',
  plugins: [shippedFiles(), configTable()],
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
  // "npm run dev" runs the game server beside the page.
  server: { proxy: { '/server': game, '/creport': game, '/game': { ...game, ws: true } } },
  oxc: { jsx: { runtime: 'automatic', importSource: '#engine', development: false } },
});
