const size = { width: 390, height: 844, scale: 2, fontScale: 1 };
const no = (tell: (answer: boolean) => void) => tell(false);
const animations = {
  startAnimatingNode: (_id: number, _node: number, _way: object, onEnd: (result: object) => void) =>
    setTimeout(onEnd, 300, { finished: true }),
};

/**
 * The native modules of React Native, which every host has, and of the packages: their constants and answers, as far as
 * a booking needs them. Whatever else they are told they take in silence. The host's own modules are in
 * `preview/host/modules.ts`.
 */
export const nativeModules: Record<string, Record<string, unknown>> = {
  AccessibilityInfo: { isReduceMotionEnabled: no, isTouchExplorationEnabled: no },
  AccessibilityManager: { getCurrentReduceMotionState: no, getCurrentVoiceOverState: no },
  Appearance: { getColorScheme: () => 'light' },
  AppState: { initialAppState: 'active' },
  BlobModule: { BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: null },
  DeviceEventManager: {},
  DeviceInfo: { Dimensions: { window: size, screen: size } },
  FileReaderModule: {},
  FrameRateLogger: {},
  I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_GB' },
  ImageLoader: {},
  KeyboardObserver: {},
  NativeAnimatedModule: animations,
  NativeAnimatedTurboModule: animations,
  NativeDOMCxx: {},
  // As timers: an app that goes round in circles would otherwise stop the test's clock, and never end.
  NativeMicrotasksCxx: { queueMicrotask: (run: () => void) => setTimeout(run) },
  NativePerformanceCxx: { now: () => Date.now() },
  NativeReactNativeFeatureFlagsCxx: {},
  PlatformConstants: { isDisableAnimations: false, Version: 35 },
  RNAsyncStorage: { legacy_multiGet: async () => [] },
  RNCNetInfo: { getCurrentState: async () => ({ type: 'wifi', isConnected: true }) },
  RNCSafeAreaContext: { initialWindowMetrics: null },
  RNMapsAirModule: {},
  SoundManager: {},
  SourceCode: { scriptURL: null },
};

/** The native views of the packages and of the host. */
export const nativeViews = ['AndroidLMRDialogView', 'RNCSafeAreaView', 'RNMapsMapView'];
