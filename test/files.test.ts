/*
 * Checks which of the files announced by the version service a game takes up, and under which
 * address and number it finds them.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Game } from '../src/shell/files.ts';

test('the version service can add files, but no script from outside the folder of the page', () => {
  const game = new Game('test', '1');
  game.addFile({ name: 'main', version: '0.0.0', path: 'main.js', type: 'script' });
  const fileEntry = (path: string, type = 'Script') => ({ name: path, version: '2.0', path, type });
  const gameFiles = ['https://else.example/a.js', '//else.example/a.js', '../a.js', 'sub/a.js', 'a.js'].map((path) =>
    fileEntry(path),
  );
  game.onLoadVersionInfo(
    JSON.stringify([{ commonFiles: [fileEntry('data/list.json', 'JSON')], gameInfo: [{ gameFiles, version: '7' }] }]),
  );
  // The release number 7 is appended to each file's own version. Of the five paths only the plain
  // a.js gets through; even sub/a.js is dropped.
  assert.deepEqual(
    game.scripts.map((file) => game.addressOf(file)),
    ['main.js?v=0.0.0.7', 'a.js?v=2.0.7'],
  );
  assert.equal(game.getFile('data/list.json'), game.getFile('1'));
  assert.equal(game.getFile(9), undefined);
});
