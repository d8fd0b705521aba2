export { CertificatesScreen as default } from '../../certificates/certificates.tsx';
