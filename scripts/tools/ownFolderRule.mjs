/*
 * Reports imports that name the importing file's own folder by its path from the root, and offers
 * the relative path as a fix.
 */
import { dirname, relative, sep } from 'node:path';
import { root } from './run.mjs';

/** A lint rule: inside its own folder a feature imports by relative path, and so does a folder of `src/shared`. */
export const ownFolderRule = {
  meta: { type: 'suggestion', fixable: 'code', schema: [] },
  create(context) {
    const file = relative(root, context.filename).split(sep).join('/');
    // src/Grow/list/Row.tsx gives src/Grow/, src/shared/ui/Box.tsx gives src/shared/ui/. Files
    // directly in src/ or src/shared/ give nothing.
    const own = /^src\/(shared\/[^/]+\/|(?!shared\/)[^/]+\/)/.exec(file)?.[0];

    function check(source) {
      // The added slash lets "src/Grow" match src/Grow/ but keeps "src/Growth" out. Exports
      // without a source end here, too.
      if (!own || typeof source?.value !== 'string' || !`${source.value}/`.startsWith(own)) return;
      const path = relative(dirname(file), source.value).split(sep).join('/');
      const near = path.startsWith('.') ? path : `./${path}`;
      context.report({
        node: source,
        message: `Inside ${own} import by relative path: '${near}'.`,
        fix: (fixer) => fixer.replaceText(source, `'${near}'`),
      });
    }
    return {
      ImportDeclaration: ({ source }) => check(source),
      ExportAllDeclaration: ({ source }) => check(source),
      ExportNamedDeclaration: ({ source }) => check(source),
      ImportExpression: ({ source }) => check(source),
    };
  },
};
