export { AuthenticatedAppLayout as default } from '../../shell/authenticated-app-layout.tsx';
