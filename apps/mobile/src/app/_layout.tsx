import '../theme.css';
import { TryAgain } from '../shell/try-again.tsx';

export { RootLayout as default } from '../shell/root-layout.tsx';
export const ErrorBoundary = TryAgain;
/** A screen that fails leaves the others, and the way to them, as they are. */
export const unstable_settings = { screenErrorBoundary: TryAgain };
