import { settings } from '../settings.ts';

/** A file that is requested with its version in the address, so that no browser mixes an old file with new ones. */
interface CustomFile {
  readonly name: string;
  readonly version: string;
  readonly path: string;
  /** "script" or "JSON", in any letter case. */
  readonly type: string;
}

export class Game {
  readonly files: CustomFile[] = [];

  constructor(
    readonly name: string,
    public version: string,
  ) {}

  addFile(file: CustomFile): void {
    this.files.push(file);
  }

  /** By name, or by position where the key reads as a number. */
  getFile(key: string | number): CustomFile | undefined {
    const position = Number(key);
    return Number.isNaN(position) ? this.files.find(({ name }) => name === key) : this.files[position];
  }

  get scripts(): CustomFile[] {
    return this.files.filter(({ type }) => type.toUpperCase() === 'SCRIPT');
  }

  addressOf({ path, version }: CustomFile): string {
    return `${path}?v=${version}.${this.version}`;
  }

  /**
   * Asks the service for newer versions. The game itself does not call this; a page that does passes the answer to
   * `onLoadVersionInfo` before it starts the game.
   */
  async loadVerionInfo(callback: (answer: string) => void): Promise<void> {
    if (!settings.serviceHost) return;
    const body = new URLSearchParams({ gamename: this.name });
    const answer = await fetch(`${settings.serviceHost}/html5/VersionInfo/versionInfo.php`, { method: 'POST', body });
    callback(await answer.text());
  }

  /** Ignores scripts outside the page's own folder: the service must not be able to load foreign code. */
  onLoadVersionInfo(answer: string): void {
    const [{ commonFiles, gameInfo }] = JSON.parse(answer) as [
      { commonFiles: CustomFile[]; gameInfo: [{ gameFiles: CustomFile[]; version: string }] },
    ];
    this.version = gameInfo[0].version;
    for (const file of [...commonFiles, ...gameInfo[0].gameFiles])
      if (file.type.toUpperCase() !== 'SCRIPT' || /^[\w-][\w.-]*$/.test(file.path)) this.addFile(file);
  }
}
