export { Login as default } from '../../sign-in/login.tsx';
