import { hostModule } from './hostModule';

/** The share sheet of the iOS host. Android shares through a page of the host. */
export interface ShareModule {
  share(record: { sharedLink: string; isHotelShare: boolean }): void;
}

export const shareBridge = () => hostModule<ShareModule>('ShareBridge');
