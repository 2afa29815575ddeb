export { PAGE_SIZE } from '../../components/hotelSearchRequest';
