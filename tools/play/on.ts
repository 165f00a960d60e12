/** Runs in the page: plays at full speed up to the point given in the address, and reloads the page after each new build. */
import { outcome, play, wishes } from './player.ts';

const parameters = new URLSearchParams(location.search);
const until = parameters.get('until') ?? '0';
const habits = { seed: Number(parameters.get('seed') ?? 1), wait: Number(parameters.get('wait') ?? 20) };

function playOn(): string {
  const level = Number(parameters.get('level') ?? 1);
  let last = 0;
  for (const { tick, touch } of play(level, habits)) {
    last = tick;
    if (touch?.move.key === until || tick === Number(until)) return `${wishes()[0] || 'Nothing yet'}, tick ${tick}`;
  }
  return outcome(level, last);
}

const loading = setInterval(() => {
  if (document.getElementById('preloader_pemma')!.style.display !== 'none') return;
  clearInterval(loading);
  document.title = playOn();
}, 20);

const askPage = () => fetch('/').then((answer) => answer.text());
const before = askPage();
setInterval(async () => {
  // Without a server, the game just goes on
  const now = await askPage().catch(() => before);
  if (now !== (await before)) location.reload();
}, 500);
