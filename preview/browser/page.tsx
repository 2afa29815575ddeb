import { useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { type PreviewSettings, readSettings, writeSettings } from '../host/settings';
import { useAppMessages } from './appMessages';
import { Device, type DeviceName, devices } from './Device';
import { HostLog } from './HostLog';
import { SettingsPanel } from './SettingsPanel';

const narrow = 720;
const address = new URLSearchParams(window.location.search);
const isDevice = (name: string | null): name is DeviceName => !!name && name in devices;

/** The app in a phone's frame, with everything that the host decides beside it and all that it is told. */
const Page = () => {
  const [settings, setSettings] = useState<PreviewSettings>(() => readSettings(address));
  const [device, setDevice] = useState<DeviceName>(() => {
    const wanted = address.get('device');
    return isDevice(wanted) ? wanted : 'phone';
  });
  useAppMessages('opened', opened => setSettings(current => ({ ...current, ...opened })));
  const query = writeSettings(settings).toString();

  // Each time: a way back in the browser brings an older address.
  useEffect(() => {
    const shown = new URLSearchParams(query);
    if (device !== 'phone') shown.set('device', device);
    window.history.replaceState(window.history.state, '', `?${shown}`);
  });

  return (
    <div className="columns">
      <aside className="side">
        <header>
          <img src="/static/icon.svg" alt="" width="40" height="40" />
          <div>
            <h1>Hotels</h1>
            <p>Preview in a stand-in for the host app</p>
          </div>
        </header>
        <SettingsPanel settings={settings} onChange={setSettings} device={device} onDevice={setDevice} />
      </aside>
      <Device
        name={device}
        query={query}
        settings={writeSettings({ ...settings, screen: null }).toString()}
      />
      <HostLog />
    </div>
  );
};

// On a phone the frame and the panels would only take room away.
if (window.innerWidth < narrow) window.location.replace(`/app${window.location.search}`);
else createRoot(document.getElementById('root')!).render(<Page />);
