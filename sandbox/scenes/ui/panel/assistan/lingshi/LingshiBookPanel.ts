export { scene } from '../pet/PetBookPanel';
