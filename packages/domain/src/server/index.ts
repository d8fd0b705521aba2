export { check, correct } from './check.ts';
export type { Ekyc, Known } from './known.ts';
export { type Framework, mount, on } from './mount.ts';
export { Refusal } from './refusal.ts';
export { routes, serve } from './serve.ts';
