export { FormUpdations as default } from '../../applications/form-updations.tsx';
