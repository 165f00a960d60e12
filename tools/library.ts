/** Prints every symbol of the library as one JSON line: frames, labels, named parts. */
import { library } from '../src/library.ts';

for (const { name, frames, definition, parts } of library.values()) {
  const named = Object.fromEntries(
    parts.flatMap((part) => {
      const look = part.phases[0]?.look;
      return part.name === undefined || !look
        ? []
        : [[part.name, 'name' in look ? look.name : 'id' in look ? look.id : 'drawing']];
    }),
  );
  console.log(JSON.stringify({ s: name, frames, labels: definition.labels ?? {}, named }));
}
