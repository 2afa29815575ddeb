import { popPage } from '@/app/navigation';

/** For a `HeaderBar` whose page is left without further ado. */
export const backButton = { icon: 'back', onPress: popPage } as const;
