/** Where no app surrounds the page, the browser's own events and a few elements of the page do what the app would. */
import { noConnection, type AppContainer } from './container.ts';

export function standIn(): AppContainer {
  return {
    ready: Promise.resolve(),
    on(event, handler) {
      if (event === 'offline' || event === 'online') addEventListener(event, handler);
      else document.addEventListener('visibilitychange', () => document.hidden === (event === 'pause') && handler());
      // Opened in a tab that nobody looks at yet
      if (event === 'pause' && document.hidden) handler();
    },
    network: {
      get connection() {
        return navigator.onLine ? 'unknown' : noConnection;
      },
    },
  };
}
