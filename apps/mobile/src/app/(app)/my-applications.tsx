export { MyApplications as default } from '../../applications/my-applications.tsx';
