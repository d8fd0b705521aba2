import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import { cn } from './cn.ts';

/** A box that opens or starts something. */
export const Card = ({ className, ...props }: ComponentProps<typeof Pressable>) => (
  <Pressable
    role="button"
    className={cn('rounded-md border border-border bg-background p-3 active:bg-accent', className)}
    {...props}
  />
);
