/** For `vite.config.ts`. */
export declare function configTable(): { name: string };
