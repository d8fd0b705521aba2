export { Drafts as default } from '../../applications/drafts.tsx';
