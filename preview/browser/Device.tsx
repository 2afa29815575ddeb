import { type Ref, useEffect, useRef, useState } from 'react';

export const devices = {
  phone: { label: 'Phone', width: 390, height: 844 },
  small: { label: 'Small', width: 320, height: 640 },
  tablet: { label: 'Tablet', width: 820, height: 1180 },
} as const;

export type DeviceName = keyof typeof devices;

const bezel = 10;

interface AppFrameProps {
  ref: Ref<HTMLIFrameElement>;
  query: string;
  width: number;
  height: number;
}

/** Keeps the address that it began with: the app moves on by itself, and another address would load it again. */
const AppFrame = ({ query, ...rest }: AppFrameProps) => {
  const [address] = useState(`/app?${query}`);
  return <iframe title="The app" src={address} {...rest} />;
};

interface DeviceProps {
  name: DeviceName;
  /** Everything that is chosen, the opened page too. */
  query: string;
  /** The part of it that the app reads at its start. */
  settings: string;
}

/** The app sees the true width of its device; only the drawing shrinks when the page has too little room. */
export const Device = ({ name, query, settings }: DeviceProps) => {
  const { width, height } = devices[name];
  const stage = useRef<HTMLElement>(null);
  const screen = useRef<HTMLIFrameElement>(null);
  const [scale, setScale] = useState(1);

  useEffect(() => {
    if (!stage.current) return;
    const fit = new ResizeObserver(([entry]) => {
      const { width: roomAcross, height: roomDown } = entry!.contentRect;
      setScale(Math.min(1, roomAcross / (width + 2 * bezel), roomDown / (height + 2 * bezel)));
    });
    fit.observe(stage.current);
    return () => fit.disconnect();
  }, [width, height]);

  const send = (message: string) =>
    screen.current?.contentWindow?.postMessage(message, window.location.origin);

  return (
    <main className="stage">
      <section ref={stage}>
        <div style={{ width: (width + 2 * bezel) * scale, height: (height + 2 * bezel) * scale }}>
          <div className="device" style={{ scale: String(scale), padding: bezel }}>
            <AppFrame key={`${name} ${settings}`} ref={screen} query={query} width={width} height={height} />
          </div>
        </div>
      </section>
      <nav>
        <button type="button" onClick={() => send('back')}>
          Back
        </button>
        <button type="button" onClick={() => send('changePrices')}>
          Change prices
        </button>
        <button type="button" onClick={() => screen.current?.contentWindow?.location.reload()}>
          Reload
        </button>
        <a href={`/app?${query}`} target="_blank" rel="noreferrer">
          Open alone
        </a>
      </nav>
    </main>
  );
};
