/*
 * Lets classes style glyphs and spinners, which take their size and colour as properties.
 * `withUniwind` reads those values out of `className`, and `cn` puts the caller's classes after
 * the defaults.
 */
import type { LucideIcon } from 'lucide-react-native';
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { withUniwind } from 'uniwind';
import { cn } from './cn.ts';

interface IconProps {
  as: LucideIcon;
  size?: number;
  color?: string;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * `size` is read from the width that a class sets, so `size-6` works and a height alone doesn't
 * change the glyph.
 */
const StyledIcon = withUniwind(({ as: Glyph, ...props }: IconProps) => <Glyph {...props} />, {
  size: { fromClassName: 'className', styleProperty: 'width' },
  color: { fromClassName: 'className', styleProperty: 'color' },
  style: { fromClassName: 'className' },
});

export interface GlyphProps {
  className?: string;
}

/** A glyph of the line-icon set, sized and coloured by classes ("size-6 text-primary"). */
export function Icon({ className, ...props }: GlyphProps & Pick<IconProps, 'as' | 'strokeWidth'>) {
  return <StyledIcon className={cn('size-5 shrink-0 text-foreground', className)} {...props} />;
}

/**
 * Only the colour comes from classes; the spinner stays small.
 */
const StyledSpinner = withUniwind(ActivityIndicator, {
  color: { fromClassName: 'className', styleProperty: 'color' },
});

export function Spinner({ className }: GlyphProps) {
  return <StyledSpinner size="small" className={cn('text-primary', className)} />;
}
