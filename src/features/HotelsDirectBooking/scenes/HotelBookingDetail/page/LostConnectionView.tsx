export { LostConnectionView } from '../../../components/LostConnectionView';
