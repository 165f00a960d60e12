import type { MessageBar } from './container.ts';

const lengths = { short: 2000, long: 4000, endless: undefined };

/** Messages in the upper left corner, one at a time. An endless one asks for a connection, and disappears when there is one. */
export function messageBar(page: HTMLElement): MessageBar {
  let bar: HTMLElement | undefined;
  return {
    show(text, duration, button, onButton) {
      bar?.remove();
      const next = Object.assign(document.createElement('div'), { className: 'message', textContent: text });
      const answer = Object.assign(document.createElement('button'), { textContent: button });
      answer.onclick = () => {
        next.remove();
        onButton?.();
      };
      next.append(answer);
      page.append(next);
      bar = next;
      if (lengths[duration]) setTimeout(() => next.remove(), lengths[duration]);
      else addEventListener('online', () => next.remove(), { once: true });
    },
  };
}
