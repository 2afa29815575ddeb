/*
 * Collects the app's `hostLog` messages in state and lists those that match the filter. The filter
 * is applied while rendering, so narrowing it discards nothing. An entry's details are worked out
 * only once it is opened.
 */
import { useState } from 'react';
import { decodeMiniEvent } from '@/analytics/schema/decode';
import type { HostLogEntry } from './appMessages';
import { useAppMessages } from './appMessages';

/**
 * The number is the React key. New entries come in at the front, so with an index as key an opened
 * entry would pass its open state to its neighbour.
 */
type NumberedEntry = HostLogEntry & { number: number };

/**
 * The 501st entry pushes out the oldest.
 */
const kept = 500;

/** Where an entry's telling name stands among its arguments, if not at the beginning. */
const titlePlaces: Record<string, number> = { logNewRelicEvents: 4, logNewRelicErrorEvents: 4 };

const titleOf = ({ operation, args }: HostLogEntry) => {
  // An argument that is missing or no string gives way to the operation's name.
  const title = args[titlePlaces[operation] ?? 0];
  return typeof title === 'string' ? title : operation;
};

/** Mini events travel as bytes; the log shows what they say. */
const detailsOf = ({ operation, args }: HostLogEntry): unknown => {
  // The first argument is left out if others follow: `['a', 'b']` shows `['b']`, but `['a']` stays
  // whole.
  if (operation !== 'logMiniEvent') return args.length > 1 ? args.slice(1) : args;
  try {
    return decodeMiniEvent(String(args[0]), String(args[1]));
  } catch (error) {
    // A failed decoding is shown as text; thrown during rendering, it would break the log.
    return String(error);
  }
};

const Entry = ({ entry }: { entry: NumberedEntry }) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <li>
      <details onToggle={event => setOpen(event.currentTarget.open)}>
        <summary>
          <strong>{titleOf(entry)}</strong>
          <small>
            {entry.module} · {entry.operation}
          </small>
        </summary>
        {isOpen && <pre>{JSON.stringify(detailsOf(entry), null, 2)}</pre>}
      </details>
    </li>
  );
};

/** Everything that the app hands to the host application, the latest first. */
export const HostLog = () => {
  const [entries, setEntries] = useState<NumberedEntry[]>([]);
  const [wanted, setWanted] = useState('');

  // The newest entry holds the highest number, so the next is one more; after clearing, numbering
  // starts at 1 again.
  useAppMessages('hostLog', entry =>
    setEntries(earlier => [{ ...entry, number: (earlier[0]?.number ?? 0) + 1 }, ...earlier].slice(0, kept)),
  );

  const shown = entries.filter(entry =>
    `${titleOf(entry)} ${entry.module} ${entry.operation}`.toLowerCase().includes(wanted.toLowerCase()),
  );

  return (
    <aside className="side log">
      <header>
        <h2>Sent to the host</h2>
        <button type="button" className="link" onClick={() => setEntries([])}>
          Clear
        </button>
      </header>
      <input
        type="search"
        placeholder="Filter by name"
        aria-label="Filter by name"
        value={wanted}
        onChange={event => setWanted(event.currentTarget.value)}
      />
      {shown.length > 0 ? (
        <ol>
          {shown.map(entry => (
            <Entry key={entry.number} entry={entry} />
          ))}
        </ol>
      ) : (
        <p className="empty">
          Events, navigation and calls to the host’s modules appear here as they happen.
        </p>
      )}
    </aside>
  );
};
