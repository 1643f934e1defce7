import { registerClasses } from './core/registry';

/** Every screen, row and route of the game. They find each other by name. */
registerClasses(import.meta.glob(['./{session,module}/**/*.ts', '!**/*.test.ts'], { eager: true }));
