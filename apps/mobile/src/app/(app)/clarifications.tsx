export { Clarifications as default } from '../../applications/clarifications.tsx';
