/** Builds the page and everything it loads into `www/`. */
import { createHash } from 'node:crypto';
import { copyFileSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'esbuild';
import { fonts } from '../src/art/fonts.ts';
import { root, www } from './folders.ts';
import { buildAssets } from './assets.ts';
import { versionOf } from './pictures.ts';

/** First what the page names, then what its loading queue fetches. Shared code goes to `shared/`, so that it runs only once. */
const entryPoints = {
  loadingTxt: 'src/page/loadingTxt.css',
  preloader: 'src/page/preloader.css',
  container: 'src/container/container.css',
  VersionInfo: 'src/version-info.ts',
  ads: 'src/ads.ts',
  main: 'src/main.ts',
  Tidora: 'src/tidora.ts',
  AllLinkButtons: 'src/all-link-buttons.ts',
};

/** Tools can build into another folder, and add scripts of their own that share the game's code. */
export async function buildGame(folder = www, scripts: Record<string, string> = {}): Promise<void> {
  // The order matters: buildAssets() first writes the catalogue of pictures, which the scripts import
  const [pictures, { outputFiles }] = await Promise.all([
    buildAssets(),
    build({
      absWorkingDir: root,
      entryPoints: { ...entryPoints, ...scripts },
      outdir: folder,
      chunkNames: 'shared/[hash]',
      assetNames: 'fonts/[name]-[hash]',
      loader: { '.woff2': 'file', '.woff': 'file' },
      external: ['*.png', '*.jpg'],
      bundle: true,
      splitting: true,
      format: 'esm',
      target: ['chrome80', 'safari15', 'firefox98'],
      minify: true,
      sourcemap: true,
      write: false,
    }),
  ]);
  for (const old of ['shared', 'fonts']) rmSync(join(folder, old), { recursive: true, force: true });
  const hash = createHash('sha256').update(readFileSync(join(www, 'manifest.json')));
  // Shared files are named after their content, so scripts from two builds fit together if all names are the same
  const shared = versionOf(Buffer.from(outputFiles.map(({ path }) => basename(path)).join()));
  for (const { path, text, contents } of outputFiles) {
    const content = path.endsWith('.css')
      ? withVersions(text)
      : path.endsWith('.js')
        ? text.replace('%shared%', shared)
        : contents;
    hash.update(content);
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, content);
  }
  for (const { file } of fonts) copyFileSync(join(root, 'node_modules', file), join(folder, 'fonts', basename(file)));
  // The page passes the versions on to the scripts, so that no browser mixes old files with new ones
  const page = withVersions(readFileSync(join(root, 'src/page/index.html'), 'utf8'))
    .replaceAll('%version%', hash.digest('hex').slice(0, 8))
    .replace('%pictures%', pictures);
  writeFileSync(join(folder, 'index.html'), page);
}

/** Adds a version to the address of each picture that the page or its styles name. */
const withVersions = (text: string): string =>
  text.replace(/\w+\.(png|jpg)/g, (file) => `${file}?v=${versionOf(readFileSync(join(www, file)))}`);

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) await buildGame();
