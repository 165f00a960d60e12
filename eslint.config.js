/*
 * Builds the lint configuration: `floors` becomes one import rule per floor below the top, and
 * these join the recommended presets and a syntax check for `src/levels`.
 */
import js from '@eslint/js';
import ts from 'typescript-eslint';

/** The folders of `src/`, as the README lists them: imports run down, never up. */
const floors = [
  ['page', 'shell'],
  ['controller'],
  ['screens'],
  ['levels'],
  ['links', 'ads', 'container'],
  ['cast', 'speech', 'props'],
  ['game'],
  ['art'],
  ['stage'],
];

const neverUp = floors.slice(1).map((folders, i) => {
  // `slice(1)` shifts the index, so `i + 1` floors lie above: for `screens`, `i` is 1 and `above`
  // is page, shell, controller. Folders sharing a floor may import each other.
  const above = floors.slice(0, i + 1).flat();
  // Only paths that climb with `../` match.
  const patterns = [{ regex: `^(\\.\\./)+(${above.join('|')})/`, message: 'Imports run down, never up' }];
  return { files: folders.map((folder) => `src/${folder}/**`), rules: { 'no-restricted-imports': ['error', { patterns }] } };
});

/** A name in brackets is any string to the compiler. */
const computed = ["CallExpression[callee.name='setParts']", "Property[key.name='leaving']"].map((call) => ({
  selector: `${call} > ObjectExpression > Property[computed=true]`,
  message: 'Nobody checks a name in brackets: write each([name], shown)',
}));

/**
 * Later entries override earlier ones, so the adjusted rules follow the presets.
 */
export default ts.config(
  { ignores: ['www', 'looks', '.cache'] },
  js.configs.recommended,
  ...ts.configs.recommended,
  { rules: { '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }] } },
  {
    files: ['**/*.mjs', '**/*.js'],
    languageOptions: { globals: { Buffer: 'readonly', URL: 'readonly', console: 'readonly', process: 'readonly' } },
  },
  ...neverUp,
  { files: ['src/levels/**'], rules: { 'no-restricted-syntax': ['error', ...computed] } },
);
