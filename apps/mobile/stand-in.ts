import { registerHooks } from 'node:module';
import { extname } from 'node:path';

Object.assign(process.env, {
  EXPO_PUBLIC_API_BASE_URL: 'https://hvn.example/server',
  EXPO_PUBLIC_CLIENT_URL: 'https://hvn.example/portal',
  EXPO_PUBLIC_CRYPTO_PUBLIC_KEY: 'key',
});
const standIns: Record<string, object> = {};
Object.assign(globalThis, { standIns });

// As in the bundler, an import without extension means the file of the importer's own kind, not its web twin.
registerHooks({
  resolve(name, context, next) {
    if (name in standIns) return { url: `stand-in:${name}`, shortCircuit: true };
    const isBare = name.startsWith('.') && !/\.[a-z]+$/.test(name);
    return next(isBare ? name + extname(context.parentURL ?? '') : name, context);
  },
  load(url, context, next) {
    if (!url.startsWith('stand-in:')) return next(url, context);
    const name = url.slice('stand-in:'.length);
    const source = `export const { ${Object.keys(standIns[name]!)} } = standIns['${name}'];`;
    return { format: 'module', source, shortCircuit: true };
  },
});

/** For tests of what only phones have: gives Node something to import in a native module's place. */
export const standIn = (name: string, exports: object) => Object.assign(standIns, { [name]: exports });
