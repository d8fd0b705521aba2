export { Services as default } from '../../services/services.tsx';
