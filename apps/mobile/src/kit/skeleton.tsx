/*
 * Draws pulsing boxes where content is still loading, and the content itself once `isLoaded` is
 * set. One hook runs the fade for a single box; the text form repeats that box for each line, so
 * every line has a pulse of its own.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import { Animated, Easing, Platform, View } from 'react-native';
import { cn } from './cn.ts';
import { range } from './range.ts';

const corners = { sharp: 'rounded-none', circular: 'rounded-full', rounded: 'rounded-md' };

interface SkeletonProps extends ComponentProps<typeof View> {
  variant?: keyof typeof corners;
  /** The class of its fill. */
  startColor?: string;
  isLoaded?: boolean;
  speed?: 1 | 2 | 3 | 4;
}

function usePulse(speed: number, isLoaded: boolean) {
  // Kept in state, so that drawing again doesn't replace the value that is being animated.
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (isLoaded) return;
    // An earlier pulse may have stopped halfway.
    opacity.setValue(1);
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 6000 / speed / 2,
        easing: Easing.bezier(0.4, 0, 0.6, 1),
        useNativeDriver: Platform.OS !== 'web',
        // Long lists draw their next cards once no interaction is left.
        isInteraction: false,
      });
    // At speed 2 a step takes 6000 / 2 / 2 = 1500 ms. The first goes from 1 to 1 and so is a rest;
    // a round lasts 4500 ms.
    const pulse = Animated.loop(Animated.sequence([fadeTo(1), fadeTo(0.75), fadeTo(1)]));
    pulse.start();
    // Ends the loop when the box goes away, and before a new speed or `isLoaded` starts the effect
    // again.
    return () => pulse.stop();
  }, [opacity, speed, isLoaded]);
  return opacity;
}

/** A pulsing placeholder that fills the box that it stands in. */
export function Skeleton({
  className,
  variant = 'rounded',
  startColor = 'bg-muted',
  isLoaded = false,
  speed = 2,
  children,
  style,
  ...props
}: SkeletonProps) {
  const opacity = usePulse(speed, isLoaded);
  // Stands after the hook, which has to run on every drawing.
  if (isLoaded) return children;
  return (
    <Animated.View
      className={cn('size-full', startColor, corners[variant], className)}
      style={[style, { opacity }]}
      {...props}
    />
  );
}

const gaps = { 1: 'gap-1', 2: 'gap-2', 3: 'gap-3', 4: 'gap-4' };

interface SkeletonTextProps extends Omit<SkeletonProps, 'variant'> {
  _lines?: number;
  gap?: keyof typeof gaps;
}

/** Placeholder lines for text; `className` gives a line its height. */
export function SkeletonText({ className, _lines, gap = 2, isLoaded, children, ref, ...props }: SkeletonTextProps) {
  if (isLoaded) return children;
  // `Skeleton` puts `className` last, so `rounded-sm` displaces its `rounded-md`.
  const line = { className: cn('w-full rounded-sm', className), ...props };
  // Without a number of lines, or with 0, a single line stands without a box around it, and takes
  // the `ref` itself.
  if (!_lines) return <Skeleton {...line} ref={ref} />;
  return (
    <View className={gaps[gap]} ref={ref}>
      {range(_lines).map((index) => (
        <Skeleton key={index} {...line} />
      ))}
    </View>
  );
}
