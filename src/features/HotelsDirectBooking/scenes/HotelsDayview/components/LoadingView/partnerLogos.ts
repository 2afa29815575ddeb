/*
 * Ties a bundled logo picture to every partner id, ready to be used as the source of an image.
 */
import type { ImageRequireSource } from 'react-native';
import type { ProviderId } from './searchingProviders';

/**
 * The Record type refuses to compile when a partner id has no logo, so a new partner in the names
 * table needs a picture here too. The paths are written out one by one because Metro resolves
 * require only from literal strings; a path put together from the id would not bundle.
 */
export const partnerLogos: Record<ProviderId, ImageRequireSource> = {
  h_bc: require('@/features/HotelsDirectBooking/assets/img/h_bc.png'),
  d_ct: require('@/features/HotelsDirectBooking/assets/img/d_ct.png'),
  h_hc: require('@/features/HotelsDirectBooking/assets/img/h_hc.png'),
  h_hy: require('@/features/HotelsDirectBooking/assets/img/h_hy.png'),
  h_xp: require('@/features/HotelsDirectBooking/assets/img/h_xp.png'),
  h_ic: require('@/features/HotelsDirectBooking/assets/img/h_ic.png'),
  h_wo: require('@/features/HotelsDirectBooking/assets/img/h_wo.png'),
  h_a_: require('@/features/HotelsDirectBooking/assets/img/h_a_.png'),
  h_ri: require('@/features/HotelsDirectBooking/assets/img/h_ri.png'),
  h_jt: require('@/features/HotelsDirectBooking/assets/img/h_jt.png'),
  h_jl: require('@/features/HotelsDirectBooking/assets/img/h_jl.png'),
  h_jp: require('@/features/HotelsDirectBooking/assets/img/h_jp.png'),
  // One partner with two ids.
  h_oi: require('@/features/HotelsDirectBooking/assets/img/h_oy.png'),
  h_i2: require('@/features/HotelsDirectBooking/assets/img/h_i2.png'),
  h_hi: require('@/features/HotelsDirectBooking/assets/img/h_hi.png'),
};
