export { scene } from '../../comp/head/HeroHead';
