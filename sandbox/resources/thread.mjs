import { tsImport } from 'tsx/esm/api';

// Threads don't read TypeScript, even where the program that starts them does.
await tsImport('./worker.ts', import.meta.url);
