/*
 * Renders two deep-link forms and a list of screen buttons, and leaves the opening itself to the
 * callbacks it is given. The inputs are uncontrolled: what is typed lives in the form's DOM until
 * submit, when it is collected by input name and passed on as link properties. An input's `name`
 * is therefore the link key itself, and renaming one changes the link.
 */
import type { FormEvent, ReactNode } from 'react';
import { hotelDayViewPageKey, hotelDetailsPageKey } from '@/platform/screenKeys';
import { cities } from '../backend/data/cities';
import { dateAfter, today } from '../backend/dates';

interface HomePageProps {
  /**
   * The names must differ from each other, as they serve as React keys too.
   */
  screens: string[];
  open(page: string, properties: Record<string, string>): void;
  openSample(page: string): void;
}

const Field = ({ label, children }: { label: string; children: ReactNode }) => (
  // biome-ignore lint/a11y/noLabelWithoutControl: the control is the child
  <label className="field">
    <span>{label}</span>
    {children}
  </label>
);

/**
 * Takes a `defaultValue`, not a `value`, so a later render doesn't overwrite what was typed.
 */
const Input = ({
  label,
  name,
  ...rest
}: {
  label: string;
  name: string;
  type?: string;
  defaultValue?: string;
}) => (
  <Field label={label}>
    <input name={name} autoComplete="off" {...rest} />
  </Field>
);

/**
 * Both dates count from `today()`, and the larger offset keeps the check-out after the check-in.
 */
const StayFields = () => (
  <div className="pair">
    <Input label="Check-in" name="checkindate" type="date" defaultValue={dateAfter(today(), 30)} />
    <Input label="Check-out" name="checkoutdate" type="date" defaultValue={dateAfter(today(), 33)} />
    <Input label="Adults" name="guests" type="number" defaultValue="2" />
    <Input label="Rooms" name="rooms" type="number" defaultValue="1" />
  </div>
);

/** A deep link: what the form leaves empty isn't handed over. */
const filledIn = (form: HTMLFormElement) =>
  Object.fromEntries(
    [...new FormData(form)].map(([key, value]) => [key, String(value)]).filter(([, value]) => value),
  );

interface DeepLinkProps {
  title: string;
  button: string;
  /**
   * Each name is the label, the React key and the link key at once. It shouldn't repeat a fixed
   * field's name: these inputs come last in the form, so a filled one would replace the earlier
   * value.
   */
  extras: string[];
  /**
   * Gets strings only, numbers too: two adults arrive as `guests: '2'`. A field left empty is
   * absent, not an empty string.
   */
  onOpen(properties: Record<string, string>): void;
  children: ReactNode;
}

const DeepLink = ({ title, button, extras, onOpen, children }: DeepLinkProps) => (
  <form
    className="card"
    onSubmit={(event: FormEvent<HTMLFormElement>) => {
      // Without this the browser would submit the form by itself and load the page anew.
      event.preventDefault();
      onOpen(filledIn(event.currentTarget));
    }}
  >
    <h2>{title}</h2>
    {children}
    <StayFields />
    <details>
      <summary>More link keys</summary>
      <div className="pair">
        {extras.map(name => (
          <Input key={name} label={name} name={name} />
        ))}
      </div>
    </details>
    <button type="submit">{button}</button>
  </form>
);

const resultsExtras = ['source', 'filters', 'preFilters', 'upsort_hotels', 'campaign_id'];
const detailsExtras = [
  'childrenAges',
  'entityId',
  'trafficSource',
  'pricerepresentation',
  'searchId',
  'impressionId',
];

/** The host application's start page: the ways into the hotels screens. */
export const HomePage = ({ screens, open, openSample }: HomePageProps) => (
  <main className="homePage">
    <header>
      <h1>Where to next?</h1>
      <p className="intro">Every hotel screen, opened the way the host application opens it.</p>
    </header>

    <DeepLink
      title="Find hotels"
      button="Search"
      extras={resultsExtras}
      onOpen={link => {
        // The select submits only the city's id, so its name is looked up here. If no city
        // matched, `placename` would still be handed over, as an empty string, because it is added
        // after the empty fields were dropped.
        const place = cities.find(({ id }) => id === link.placeid);
        open(hotelDayViewPageKey, { ...link, placename: place?.name ?? '' });
      }}
    >
      <Field label="Place">
        <select name="placeid">
          {cities.map(({ id, name, country }) => (
            <option key={id} value={id}>
              {name}, {country}
            </option>
          ))}
        </select>
      </Field>
    </DeepLink>

    <DeepLink
      title="Open a hotel"
      button="Show hotel"
      extras={detailsExtras}
      onOpen={link => open(hotelDetailsPageKey, link)}
    >
      <Input label="Hotel number" name="hotelid" defaultValue={`${cities[0]!.id}001`} />
    </DeepLink>

    <section className="card">
      <h2>All screens</h2>
      <ul>
        {screens.map(name => (
          <li key={name}>
            <button type="button" className="row" onClick={() => openSample(name)}>
              {name}
            </button>
          </li>
        ))}
      </ul>
    </section>
  </main>
);
