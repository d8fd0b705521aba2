export { CertificatesScreen as default } from '../../certificates/certificates-screen.tsx';
