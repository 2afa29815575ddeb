/*
 * Draws the controls for the preview's settings. Each control shows a value from the `settings` it
 * is given and answers a change by handing a whole new object to `onChange`; the new value shows
 * once the parent passes that object back. Only the text being typed into the flags lives here
 * until the field is left. Troubles and flags are kept as records, so small helpers turn them into
 * what the controls show and back again.
 */
import type { ReactNode } from 'react';
import { type CultureName, cultures } from '../host/cultures';
import {
  directionOf,
  type FlagValue,
  type LocationAnswer,
  locationAnswers,
  type PreviewSettings,
  type Trouble,
  troubles,
} from '../host/settings';
import { type DeviceName, devices } from './Device';

/**
 * The type parameter ties the three together: `onChoose` gets the same union of strings that
 * `value` and `choices` are made of, so callers need no cast.
 */
interface ChoiceProps<Value extends string> {
  label: string;
  value: Value;
  /**
   * Buttons appear in this order. The value is also the React key, so it must not occur twice.
   */
  choices: readonly (readonly [value: Value, label: string])[];
  onChoose(value: Value): void;
}

/**
 * Buttons that act as one choice: `aria-pressed` marks the current one. Pressing that one calls
 * `onChoose` again, as nothing here compares the two.
 */
const Choice = <Value extends string>({ label, value, choices, onChoose }: ChoiceProps<Value>) => (
  <fieldset className="choice">
    <legend>{label}</legend>
    <div>
      {choices.map(([choice, text]) => (
        <button key={choice} type="button" aria-pressed={choice === value} onClick={() => onChoose(choice)}>
          {text}
        </button>
      ))}
    </div>
  </fieldset>
);

/**
 * The label wraps its control, which ties them together without an id. It should hold one control
 * only, since a label belongs to the first one in it.
 */
const Setting = ({ label, children }: { label: string; children: ReactNode }) => (
  // biome-ignore lint/a11y/noLabelWithoutControl: the control is the child
  <label className="setting">
    <span>{label}</span>
    {children}
  </label>
);

/** First words of the back end's paths, as the address parameter names them; the last two are the host's helpers. */
const endpoints = [
  '*',
  'search',
  'prices',
  'detailHotels',
  'reviews',
  'autoSuggest',
  'recommendHotelsV2',
  'precheck',
  'createBooking',
  'getBooking',
  'tokeniser',
  'fraudCheck',
];

/**
 * Typed as a full record, so a trouble added to the host's settings doesn't compile until it has a
 * name here.
 */
const troubleNames: Record<Trouble, string> = {
  slow: 'Slow',
  fail: 'Fails',
  timeout: 'Never answers',
  nothing: 'Answers nothing',
  rubbish: 'Answers rubbish',
};

const locationNames: Record<LocationAnswer, string> = {
  found: 'Lisbon',
  NOT_SUPPORTED: 'Not supported',
  UNKNOWN_ERROR: 'Not found',
  DENIED_ERROR: 'Refused',
  DENIED_ERROR_REQUIRE_RATIONALE: 'Refused for good',
};

/**
 * One line for each flag: `{ A: '1', B: 'x=y' }` becomes `A=1` and `B=x=y`. No flags give an empty
 * text.
 */
const flagLines = (flags: Record<string, FlagValue>) =>
  Object.entries(flags)
    .map(entry => entry.join('='))
    .join('\n');

/**
 * Reads the lines back. Only the first `=` separates: `B=x=y` splits into three parts, and the
 * last two are joined again to `x=y`. `A=` keeps an empty value, while a line without `=` or with
 * nothing before it is dropped. Of two lines with the same name the later one wins, and each value
 * comes back as a string.
 */
const flagsFrom = (text: string): Record<string, FlagValue> =>
  Object.fromEntries(
    text
      .split('\n')
      .map(line => line.split('='))
      .filter(([key, value]) => key && value !== undefined)
      .map(([key = '', ...value]) => [key.trim(), value.join('=').trim()]),
  );

interface SettingsPanelProps {
  settings: PreviewSettings;
  /**
   * Gets the complete settings, not only the part that changed.
   */
  onChange(settings: PreviewSettings): void;
  /**
   * Kept apart from the settings, with a callback of its own.
   */
  device: DeviceName;
  onDevice(device: DeviceName): void;
}

/** What the host application decides. Each change opens the app anew, as it reads most of it at its start. */
export const SettingsPanel = ({ settings, onChange, device, onDevice }: SettingsPanelProps) => {
  // The merge is shallow: a new `trouble` or `flags` replaces the old record as a whole.
  const change = (part: Partial<PreviewSettings>) => onChange({ ...settings, ...part });
  // A culture brings its own writing direction along. The direction can still be chosen by itself
  // afterwards, and holds until another culture is chosen.
  const chooseCulture = (culture: CultureName) => change({ culture, direction: directionOf(culture) });
  // The two selects show one trouble, the first of the record: `{ search: 'slow' }` gives `search`
  // and `slow`. An empty record gives `*` and an empty text, which selects "Works" and disables
  // "Where".
  const [endpoint = '*', trouble = ''] = Object.entries(settings.trouble)[0] ?? [];
  const deviceChoices = Object.entries(devices).map(
    ([name, { label }]) => [name as DeviceName, label] as const,
  );

  // "Where" also lists the current endpoint, as the settings may name one that isn't among those
  // above; the set keeps it from appearing twice. The flags are read when their field is left, not
  // at each key, because a change starts the app again.
  return (
    <div className="settings">
      <Choice label="Device" value={device} choices={deviceChoices} onChoose={onDevice} />
      <Choice
        label="System"
        value={settings.os}
        choices={[
          ['Android', 'Android'],
          ['iOS', 'iOS'],
        ]}
        onChoose={os => change({ os })}
      />
      <Choice
        label="Appearance"
        value={settings.appearance}
        choices={[
          ['light', 'Light'],
          ['dark', 'Dark'],
        ]}
        onChoose={appearance => change({ appearance })}
      />
      <Choice
        label="Direction"
        value={settings.direction}
        choices={[
          ['ltr', 'Left to right'],
          ['rtl', 'Right to left'],
        ]}
        onChoose={direction => change({ direction })}
      />
      <Choice
        label="Traveller"
        value={settings.signedIn ? 'member' : 'guest'}
        choices={[
          ['guest', 'Guest'],
          ['member', 'Signed in'],
        ]}
        onChoose={who => change({ signedIn: who === 'member' })}
      />
      <Setting label="Culture">
        <select
          value={settings.culture}
          onChange={({ target }) => chooseCulture(target.value as CultureName)}
        >
          {Object.entries(cultures).map(([name, { market, currencyCode }]) => (
            <option key={name} value={name}>
              {market.name}, {currencyCode}
            </option>
          ))}
        </select>
      </Setting>
      <Setting label="Location">
        <select
          value={settings.location}
          onChange={({ target }) => change({ location: target.value as LocationAnswer })}
        >
          {locationAnswers.map(answer => (
            <option key={answer} value={answer}>
              {locationNames[answer]}
            </option>
          ))}
        </select>
      </Setting>
      <div className="pair">
        <Setting label="Back end">
          <select
            value={trouble}
            onChange={({ target }) => change({ trouble: troubleOf(endpoint, target.value) })}
          >
            <option value="">Works</option>
            {troubles.map(name => (
              <option key={name} value={name}>
                {troubleNames[name]}
              </option>
            ))}
          </select>
        </Setting>
        <Setting label="Where">
          <select
            value={endpoint}
            disabled={!trouble}
            onChange={({ target }) => change({ trouble: troubleOf(target.value, trouble) })}
          >
            {[...new Set([...endpoints, endpoint])].map(name => (
              <option key={name} value={name}>
                {name === '*' ? 'Everywhere' : name}
              </option>
            ))}
          </select>
        </Setting>
      </div>
      <Setting label="Remote flags, one NAME=value per line">
        <textarea
          rows={2}
          spellCheck={false}
          defaultValue={flagLines(settings.flags)}
          onBlur={({ target }) => change({ flags: flagsFrom(target.value) })}
        />
      </Setting>
      <p className="hint">The page’s address holds all of this: copy it to link to a state.</p>
    </div>
  );
};

/**
 * `search` and `slow` give `{ search: 'slow' }`. Without a trouble the record is empty, so the
 * endpoint is forgotten too and "Where" returns to `*`.
 */
const troubleOf = (endpoint: string, trouble: string): PreviewSettings['trouble'] =>
  trouble ? { [endpoint]: trouble as Trouble } : {};
